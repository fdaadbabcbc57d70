import { Image, StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { colors, fonts } from '@/ui/theme';

interface Props {
  type: 'success' | 'warning';
  text: string;
  onPress: () => void;
}

const icons = { success: Images.ic_success_tick, warning: Images.ic_warning_tick };

export const HighlightedInfo = ({ type, text, onPress }: Props) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <Touchable onPress={onPress} style={styles.banner}>
      <Image source={icons[type]} style={[styles.icon, { tintColor: colors[type] }]} />
      <HighlightedText style={styles.text} text={text} />
    </Touchable>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 16,
      padding: 16,
      borderRadius: 8,
      backgroundColor: colors.bannerGray,
    },
    icon: { width: 30, height: 30, resizeMode: 'contain' },
    text: { flex: 1, color: colors.bk5, fontSize: isTablet ? fonts.h4Size : fonts.h6Size },
  }),
);

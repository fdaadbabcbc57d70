import { Image, StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { PageHeading } from '@/ui/text/Heading';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  title: string;
  subtitle?: string;
  /** Shows the information icon, to which `accessibilityLabel` and `accessibilityHint` apply. */
  onIconPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const FlowPageTitle = ({ title, subtitle, onIconPress, ...accessibility }: Props) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <PageHeading style={styles.title}>{title}</PageHeading>
        {onIconPress && (
          <Touchable
            {...accessibility}
            hitSlop={getView().hitSlop}
            onPress={onIconPress}
            style={styles.button}
          >
            <Image source={Images.ic_info} style={styles.icon} />
          </Touchable>
        )}
      </View>
      {subtitle !== undefined && <Text style={styles.subtitle}>{subtitle}</Text>}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    block: { rowGap: 4 },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
    title: {
      flexShrink: 1,
      color: colors.blue_web,
      fontFamily: fonts.bold,
      fontSize: isTablet ? fonts.h3Size : fonts.h3_5Size,
    },
    subtitle: {
      color: colors.bk6,
      fontFamily: fonts.regular,
      fontSize: isTablet ? fonts.h4Size : fonts.h6Size,
    },
    button: { borderRadius: 12 },
    icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.blue_web },
  }),
);

import { Image, StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Shimmer } from '@/ui/loading/Shimmer';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  title?: string;
  /** Without a link the document can't be opened. */
  link?: string;
  /** True while the document is loading. */
  onLoad?: boolean;
  onPress: (link: string, title: string) => void;
}

export const DocumentRow = ({ title = '', link, onLoad = false, onPress }: Props) => {
  const { t } = useLocalization();
  if (onLoad) return <Shimmer style={styles.box} />;

  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.download_document'), title)}
      accessibilityLabel={title}
      disabled={!link}
      onPress={() => link && onPress(link, title)}
      style={[styles.box, styles.row]}
    >
      <Text style={styles.title}>{title}</Text>
      {!!link && <Image source={Images.ic_download} style={styles.icon} />}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  box: { minHeight: 56, borderRadius: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.grayBorder,
    backgroundColor: colors.white,
  },
  title: { flex: 1, color: colors.bk6, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.blue_web },
});

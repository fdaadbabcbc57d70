import { StyleSheet, type TextProps } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';

/** Text below the title of a sheet. */
export const SheetText = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[styles.sheet, style]} />
);

export const ModalText = ({ style, ...props }: TextProps) => <Text {...props} style={[modalText, style]} />;

export const ModalThanks = ({ userName = '' }: { userName?: string }) => {
  const { t } = useLocalization();
  return <Text style={styles.thanks}>{`${t('common.modals.thanks')} ${userName}!`}</Text>;
};

const styles = StyleSheet.create({
  sheet: {
    color: colors.blue_web,
    fontFamily: fonts.bold,
    fontSize: fonts.h4Size,
    lineHeight: 22,
    textAlign: 'center',
  },
  text: { ...greyText, textAlign: 'center' },
  thanks: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h4Size, textAlign: 'center' },
});

export const modalText = styles.text;

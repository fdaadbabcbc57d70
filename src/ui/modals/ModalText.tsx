import { StyleSheet, type TextProps } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

export const ModalText = ({ style, ...props }: TextProps) => <Text {...props} style={[modalText, style]} />;

export const ModalThanks = ({ userName = '' }: { userName?: string }) => {
  const { t } = useLocalization();
  return <Text style={styles.thanks}>{`${t('common.modals.thanks')} ${userName}!`}</Text>;
};

const styles = StyleSheet.create({
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h6Size, textAlign: 'center' },
  thanks: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h4Size, textAlign: 'center' },
});

export const modalText = styles.text;

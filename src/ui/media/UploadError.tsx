import { StyleSheet, type TextProps } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

export const UploadError = ({ maxFontSizeMultiplier }: Pick<TextProps, 'maxFontSizeMultiplier'>) => {
  const { t } = useLocalization();
  return (
    <Text accessibilityLiveRegion="polite" maxFontSizeMultiplier={maxFontSizeMultiplier} style={styles.error}>
      {t('common.modals.documentation_loading_error')}
    </Text>
  );
};

const styles = StyleSheet.create({
  error: { color: colors.danger, fontFamily: fonts.regular, fontSize: fonts.h6Size },
});

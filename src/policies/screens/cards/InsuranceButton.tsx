import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { joinHint } from '@/ui/accessibility/joinHint';
import { getTitleShadow } from '@/ui/buttons/titleShadow';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { colors, fonts } from '@/ui/theme';

interface Props {
  button: InsuranceButtonModel;
  backgroundColor: string;
  onPress?: (button: InsuranceButtonModel) => void;
}

/** Button for the next action due for a policy. */
export const InsuranceButton = ({ button, backgroundColor, onPress }: Props) => {
  const { t } = useLocalization();
  const { btnTitle, enabled } = button;

  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.navigate_to'), btnTitle)}
      disabled={!enabled}
      onPress={() => onPress?.(button)}
      style={[styles.box, { backgroundColor: enabled ? backgroundColor : colors.bk2 }]}
    >
      <FittingText
        maxFontSizeMultiplier={maxTitleFontScale}
        numberOfLines={2}
        style={[styles.title, enabled ? getTitleShadow({ backgroundColor }) : styles.unavailable]}
      >
        {btnTitle}
      </FittingText>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  box: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h6Size, textAlign: 'center' },
  unavailable: { color: colors.bk1 },
});

/*
 * Shows a modal whose button stays disabled until the consent box is ticked. The parent owns the
 * visibility and reacts to the callbacks. The dialog keeps just the tick, and compares `isVisible`
 * with its last value to notice an opening. The service type selects the title, which is also used
 * in the sentence about privacy.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { localeManager } from '@/core/texts/localeManager';
import { CheckRow } from '@/ui/blocks/CheckRow';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText, linkText } from '@/ui/theme';

/** Partner services that require a consent of their own. */
export enum GeneralPrivacyEnum {
  /**
   * Has the value 0, so a check for a type must not rely on truthiness.
   */
  medicine,
}

/**
 * `Record` makes the compiler ask for a title for each type that is added.
 */
const titles: Record<GeneralPrivacyEnum, TextKey> = {
  [GeneralPrivacyEnum.medicine]: 'services.medicine.title',
};

interface Props {
  isVisible: boolean;
  type: GeneralPrivacyEnum;
  /**
   * Called by the button, which doesn't close the dialog itself.
   */
  onConfirm: () => void;
  /** Called when the backdrop is pressed. The parent has to set `isVisible`. */
  onClose: () => void;
  onPressPrivacy: () => void;
}

/** Asks for consent before a partner's service opens. The checkbox is cleared each time. */
export const GeneralPrivacy = ({ isVisible, type, onConfirm, onClose, onPressPrivacy }: Props) => {
  const { t } = useLocalization();
  const { dimensions } = useFluidLayout();
  const [wasVisible, setWasVisible] = useState(isVisible);
  const [isChecked, setIsChecked] = useState(false);
  // State is set during render, so React renders again at once, before the children, and the old
  // tick is never on screen. Updating `wasVisible` ends the repetition: the next pass finds both
  // values equal.
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    if (isVisible) setIsChecked(false);
  }
  const title = t(titles[type]);

  return (
    <CustomModal
      buttons={
        <>
          <CheckRow
            description={t('settings.accept_icc')}
            id="check"
            isChecked={isChecked}
            onPress={() => setIsChecked(!isChecked)}
          />
          <CustomButton
            disabled={!isChecked}
            onPress={onConfirm}
            textStyle={styles.capitals}
            title={t('common.buttons.proceed')}
          />
        </>
      }
      isVisible={isVisible}
      modalStyle={{ paddingTop: dimensions.height * 0.2 }}
      onClose={onClose}
      title={title}
    >
      <Text style={styles.law}>{t('settings.generalPrivacy.description')}</Text>
      <Text style={greyText}>
        {localeManager('settings.privacy_icc_first', title.toLowerCase())}
        <Text onPress={onPressPrivacy} style={linkText}>
          {t('settings.privacy_info')}
        </Text>
        {` ${t('settings.privacy_icc_second')}`}
      </Text>
    </CustomModal>
  );
};

const styles = StyleSheet.create({
  law: { color: colors.bk6, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  capitals: { textTransform: 'uppercase' },
});

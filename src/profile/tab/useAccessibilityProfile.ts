import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';

export const useAccessibilityProfile = () => {
  const { t } = useLocalization();

  return {
    confirmAccessibilityHint: t('accessibility.confirm_exit_button'),
    cancelAccessibilityHint: t('accessibility.cancel_exit_button'),
    accessDataButtonAccessibilityHint: t('accessibility.access_data_profile_button'),
    personalDataChangeAccessibilityHint: t('accessibility.modify_personal_data_button'),
    cceButtonAccessibilityHint: t('accessibility.cce_profile_button'),
    exitButtonAccessibilityHint: joinHint(t('accessibility.open_exit_modal')),
  };
};

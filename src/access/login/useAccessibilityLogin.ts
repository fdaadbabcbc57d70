import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';

export const useAccessibilityLogin = () => {
  const { t } = useLocalization();
  const hintOf = (page: `${'login' | 'registration' | 'recovery_password' | 'reset_username'}_page`) =>
    joinHint(t('accessibility.navigate_to'), t(`accessibility.${page}`));

  return {
    accessibilityHint_login: hintOf('login_page'),
    accessibilityHint_regButton: hintOf('registration_page'),
    accessibilityHint_forgotPassword: hintOf('recovery_password_page'),
    accessibilityHint_resetUsername: hintOf('reset_username_page'),
  };
};

import { Analytics } from '@/core/analytics/analytics';
import { AccessEvents } from '@/core/analytics/user';
import { getCompanyData } from '@/core/configuration/getCompanyData';
import { doLogoutLoading } from '@/core/session';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { useAccessibilityProfile } from './useAccessibilityProfile';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Asks for a confirmation, then logs out. */
export const LogoutSheet = ({ isVisible, onClose }: Props) => {
  const dispatch = useAppDispatch();
  const { t } = useLocalization();
  const { confirmAccessibilityHint, cancelAccessibilityHint } = useAccessibilityProfile();

  const logOut = () => {
    onClose();
    Analytics.user.onPressEvent(AccessEvents.logout);
    dispatch(doLogoutLoading());
  };

  return (
    <CustomModal
      buttons={
        <>
          <CustomButton
            accessibilityHint={confirmAccessibilityHint}
            onPress={logOut}
            title={t('profile.shared.confirm')}
          />
          <SecondaryButton
            accessibilityHint={cancelAccessibilityHint}
            onPress={onClose}
            title={t('profile.profile.cancel')}
          />
        </>
      }
      description={t('profile.profile.confirm_to_quit')}
      isVisible={isVisible}
      onClose={onClose}
      title={`${t('profile.profile.exit_from_app')} ${getCompanyData().name}`}
    />
  );
};

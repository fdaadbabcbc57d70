import { useState } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { AccessEvents } from '@/core/analytics/user';
import { isLusentaBuild } from '@/core/configuration/native';
import { doLogout } from '@/core/session';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { OtherButton } from '@/ui/buttons/OtherButton';
import { CustomModal } from '@/ui/pickers/CustomModal';

/** Leaves the app's signed-in part, once the customer has confirmed it. */
export const LogoutButton = () => {
  const dispatch = useAppDispatch();
  const { t } = useLocalization();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);

  const leave = () => {
    close();
    Analytics.user.onPressEvent(AccessEvents.logout);
    dispatch(doLogout());
  };

  return (
    <>
      <CustomButton
        title={t('common.buttons.exit')}
        accessibilityHint={joinHint(t('accessibility.open_exit_modal'))}
        onPress={() => setIsAsking(true)}
      />
      <CustomModal
        isVisible={isAsking}
        title={`${t('profile.profile.exit_from_app')} ${isLusentaBuild() ? 'Lusenta' : 'Corvena'}`}
        description={t('profile.profile.confirm_to_quit')}
        onClose={close}
      >
        <CustomButton
          title={t('profile.shared.confirm')}
          accessibilityHint={t('accessibility.confirm_exit_button')}
          onPress={leave}
        />
        <OtherButton
          title={t('profile.profile.cancel')}
          accessibilityHint={t('accessibility.cancel_exit_button')}
          onPress={close}
        />
      </CustomModal>
    </>
  );
};

import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useLocalization } from '@/core/texts/useLocalization';
import { openSettings } from '@/platform/lifecycle/links';
import { notificationPermission } from '@/platform/permissions/notificationPermission';
import { CheckRow } from '@/ui/blocks/CheckRow';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { InfoPage } from '@/ui/layout/InfoPage';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { usePermission } from '@/ui/permissions/usePermission';
import { colors } from '@/ui/theme';

/**
 * Asks for the permission that video calls need. Closing the screen before it is granted counts as a refusal.
 */
export const CallPermissionsList = ({ route }: RouteProps<'CallPermissionsList'>) => {
  const { t } = useLocalization();
  const { status, request } = usePermission(notificationPermission);
  const isAllowed = status === 'granted';
  const isRefused = status === 'blocked' || status === 'limited';

  const closeOnce = useCloseOnce(route.key);
  useOnScreenRemoved(() => route.params.callback(isAllowed));
  const goOn = useEffectEvent(() => closeOnce());
  useEffect(() => {
    if (isAllowed) goOn();
  }, [isAllowed]);

  return (
    <InfoPage
      footer={isRefused && <CustomButton onPress={openSettings} title={t('settings.go_to_settings')} />}
      icon={Images.ic_video}
      iconStyle={styles.icon}
      onUnderstood={() => closeOnce()}
      text="Per iniziare, devi dare l'accesso alla camera e al microfono"
      title="Come funziona il servizio clienti?"
    >
      <CheckRow
        description={t('settings.notification_perm_allow')}
        id="notification"
        isChecked={isAllowed}
        isRefused={isRefused}
        onPress={request}
      />
    </InfoPage>
  );
};

const styles = StyleSheet.create({
  icon: { width: 64, height: 64, tintColor: colors.blue_corvena },
});

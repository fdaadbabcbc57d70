import { call, type SagaGenerator } from 'typed-redux-saga';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { openSettings } from '@/platform/lifecycle/links';
import { notificationPermission } from '@/platform/permissions/notificationPermission';
import { showAlert } from '@/platform/window/alert';

const openPermissionsList = () =>
  new Promise<boolean>((callback) => navigateTo(Screens.callPermissionsList, { callback }));

/**
 * Resolves to whether the phone may show incoming calls. Asks for the notification permission if it is
 * missing.
 */
export function* obtainPermissionsCaller(): SagaGenerator<boolean> {
  const attention = localeManager('common.modals.attention');
  const status = yield* call(notificationPermission.check);
  if (status === 'unavailable') {
    showAlert(attention, 'Il tuo telefono non ha i requisiti per effettuare una chiamata.');
    return false;
  }
  if (status === 'granted' || (yield* call(openPermissionsList))) return true;
  showAlert(
    attention,
    'Non hai accettato i permessi necessari, per poter effettuare videochiamate devi abilitarli.',
    [
      { text: localeManager('settings.go_to_settings'), onPress: openSettings },
      { text: localeManager('common.buttons.cancel'), style: 'cancel' },
    ],
  );
  return false;
}

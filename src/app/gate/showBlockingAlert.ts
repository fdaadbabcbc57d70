import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { type AlertButton, showAlert } from '@/platform/window/alert';

let latest: object;

/**
 * Shows an alert that blocks the app. Android may replace it by another alert. If that one doesn't block the app,
 * `isLatest` is true, and this one must open again.
 */
export const showBlockingAlert = (
  message: TextKey,
  button: AlertButton,
  onReplaced: (isLatest: boolean) => void,
) => {
  const alert = {};
  latest = alert;
  showAlert(localeManager('loyalties.warning'), localeManager(message), [button], () =>
    onReplaced(alert === latest),
  );
};

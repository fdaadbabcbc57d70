import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { type AlertButton, showAlert } from '@/platform/alert';

let latest: object;

/**
 * Shows an alert that blocks the app. If Android replaces it by another alert, it opens again. Two blocking
 * alerts would replace each other endlessly, so the older one calls `onGone` instead.
 */
export const showBlockingAlert = (message: TextKey, button: AlertButton, onGone?: () => void) => {
  const alert = {};
  latest = alert;
  const reopen = () => (alert === latest ? open() : onGone?.());
  const open = () => showAlert(localeManager('loyalties.warning'), localeManager(message), [button], reopen);
  open();
};

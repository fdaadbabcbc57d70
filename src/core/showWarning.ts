import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { type AlertButton, showAlert } from '@/platform/window/alert';

export const showWarning = (message: TextKey, buttons?: AlertButton[]) =>
  showAlert(localeManager('loyalties.warning'), localeManager(message), buttons);

export const showServiceUnavailable = () =>
  showWarning('services.plateVerification.service_unavailable_label');

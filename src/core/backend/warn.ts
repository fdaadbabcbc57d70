import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { showAlert } from '@/platform/alert';

export const warn = (message: TextKey) =>
  showAlert(localeManager('loyalties.warning'), localeManager(message));

export const warnOfUnavailableService = () => warn('services.plateVerification.service_unavailable_label');

import { showWarning } from '@/core/showWarning';
import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { isCameraAllowed } from '@/platform/files/pickers';
import { openSettings } from '@/platform/lifecycle/links';
import type { MediaSource } from './files';

export const MediaPickersError = {
  noFile: 'no_file',
  notSupported: 'no_supported',
  maxSizeExceeded: 'max_size_exceeded',
} as const;

const messages: Record<string, TextKey> = {
  [MediaPickersError.noFile]: 'loyalties.genericError',
  [MediaPickersError.notSupported]: 'loyalties.fileNotSupported',
  [MediaPickersError.maxSizeExceeded]: 'loyalties.maxFileUploadExceeded',
};

const showAuthorizationAlertError = () =>
  showWarning('common.buttons.upload_button_permission_blocked_error_description', [
    { text: localeManager('services.alertWeather.openSettings'), onPress: openSettings },
    { text: localeManager('common.buttons.no') },
  ]);

/** Only a missing permission is explained here; the phone itself reports other errors of the camera. */
const explainCamera = async () => {
  const isAllowed = await isCameraAllowed().catch(() => false);
  if (!isAllowed) showAuthorizationAlertError();
};

export const catchMediaPickers = async (error: unknown, source: MediaSource) => {
  const message = error instanceof Error ? messages[error.message] : undefined;
  if (message) showWarning(message);
  else if (source === 'camera') await explainCamera();
  else showWarning('loyalties.genericError');
};

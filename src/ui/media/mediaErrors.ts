import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { warn } from '@/core/warn';
import { openSettings } from '@/platform/links';
import { isAllowed } from '@/platform/pickers';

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
  warn('common.buttons.upload_button_permission_blocked_error_description', [
    { text: localeManager('services.alertWeather.openSettings'), onPress: openSettings },
    { text: localeManager('common.buttons.no') },
  ]);

/** A picker that failed for another reason than a withheld permission is left to the phone. */
const checkPermissionsOf = async (source: 'camera' | 'images') => {
  const isGranted = await isAllowed(source).catch(() => false);
  if (!isGranted) showAuthorizationAlertError();
};

export const catchMediaPickers = async (error: unknown, source?: 'camera' | 'images') => {
  const message = error instanceof Error ? messages[error.message] : undefined;
  if (message) warn(message);
  else if (source) await checkPermissionsOf(source);
};

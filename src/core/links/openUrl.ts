import { isTablet } from '@/core/configuration/native';
import { localeManager } from '@/core/texts/localeManager';
import { open } from '@/platform/lifecycle/links';
import { showAlert } from '@/platform/window/alert';

/** Shows the number in groups of digits, such as "+39 800 000 001". */
const showPhoneNumber = (url: string) => {
  const [, prefix = '', number] = /^tel:\/*(\+39)?(.*)/.exec(url)!;
  const groups = number.replace(/\d{3}(?=\d{2})/g, '$& ');
  showAlert(localeManager('common.call_from_phone'), `${prefix} ${groups}`.trim());
};

/**
 * Opens the first address that works, and returns whether one did. It doesn't check `canOpenURL`, which only
 * knows the schemes that the app's shell declares.
 */
export const openUrl = async (url?: string, ...fallbacks: string[]): Promise<boolean> => {
  if (!url) return false;
  try {
    await open(url);
    return true;
  } catch {
    // iPhones also reject a call that the customer cancels.
    if (url.startsWith('tel:') && isTablet()) showPhoneNumber(url);
    return openUrl(...fallbacks);
  }
};

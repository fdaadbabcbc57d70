import { open } from '@/platform/links';

/**
 * Opens the address, or the next one when that fails. Nobody is told when none opens. It asks no phone beforehand:
 * they answer only for the schemes that the app's shell declares.
 */
export const openUrl = async (url?: string, ...fallbacks: string[]): Promise<void> => {
  if (!url) return;
  try {
    await open(url);
  } catch {
    await openUrl(...fallbacks);
  }
};

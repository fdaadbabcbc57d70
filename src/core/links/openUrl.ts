import { open } from '@/platform/links';

/**
 * Opens the first address that works, and ignores errors. It doesn't check `canOpenURL`, which only knows the
 * schemes that the app's shell declares.
 */
export const openUrl = async (url?: string, ...fallbacks: string[]): Promise<void> => {
  if (!url) return;
  try {
    await open(url);
  } catch {
    await openUrl(...fallbacks);
  }
};

import { canOpen, open } from '@/platform/links';

/** Opens the first address that the phone can open. Nobody is told when none can be. */
export const openUrl = async (url?: string, ...fallbacks: string[]): Promise<void> => {
  if (!url) return;
  try {
    if (await canOpen(url)) await open(url);
    else await openUrl(...fallbacks);
  } catch {}
};

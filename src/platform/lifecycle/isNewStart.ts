import { storage } from '../storage';

/** Android may stop the app in the background, and later restart it with the same notification or link. */
export const isNewStart = async (by: 'link' | 'notification', start: string) => {
  const key = `startedBy/${by}`;
  try {
    if ((await storage.getItem(key)) === start) return false;
    await storage.setItem(key, start);
  } catch {
    // On a full phone, the link or notification must open although it can't be stored.
  }
  return true;
};

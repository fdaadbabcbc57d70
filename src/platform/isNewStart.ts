import { storage } from './storage';

/** Android may stop the app in the background, and later restart it with the same notification or link. */
export const isNewStart = async (by: 'link' | 'notification', start: string) => {
  const key = `startedBy/${by}`;
  const lastStart = await storage.getItem(key);
  await storage.setItem(key, start);
  return start !== lastStart;
};

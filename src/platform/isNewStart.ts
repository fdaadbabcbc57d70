import { storage } from './storage';

const STARTED_BY = 'startedBy';

/** Android may stop the app in the background, and later restart it with the same notification or link. */
export const isNewStart = async (start: string) => {
  const lastStart = await storage.getItem(STARTED_BY);
  await storage.setItem(STARTED_BY, start);
  return start !== lastStart;
};

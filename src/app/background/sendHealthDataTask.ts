import { backgroundFetch, type BackgroundRun } from '@/platform/backgroundFetch';
import { loadLater } from '../stacks/later';

/** Nobody is there to hear of a failure: the next run covers the same period. */
export const sendHealthDataTask = async ({ taskId, timeout }: BackgroundRun) => {
  try {
    if (timeout) return;
    const { sendHealthData } = await loadLater();
    await sendHealthData();
  } catch {
  } finally {
    backgroundFetch.finish(taskId);
  }
};

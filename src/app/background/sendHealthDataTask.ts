import { backgroundFetch, type BackgroundRun } from '@/platform/lifecycle/backgroundFetch';
import { loadLazyParts } from '../stacks/lazy';

/** Errors are ignored: the next run covers the same period. */
export const sendHealthDataTask = async ({ taskId, timeout }: BackgroundRun) => {
  try {
    if (timeout) return;
    const { sendHealthData } = await loadLazyParts();
    await sendHealthData();
  } catch {
  } finally {
    backgroundFetch.finish(taskId);
  }
};

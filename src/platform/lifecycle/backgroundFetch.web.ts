import { onPreviewEvent } from '../preview';
import type { BackgroundRun, BackgroundScheduler } from './backgroundFetch';

export type { BackgroundRun };

/**
 * In the preview, the window event "backgroundRun" starts a run, given as `detail`. The event
 * "backgroundRunEnd" follows.
 */
export const backgroundFetch: BackgroundScheduler = {
  register: (task) => {
    onPreviewEvent('backgroundRun', task);
  },
  finish: (taskId) => {
    window.dispatchEvent(new CustomEvent('backgroundRunEnd', { detail: taskId }));
  },
  configure: async () => {},
  stop: async () => {},
};

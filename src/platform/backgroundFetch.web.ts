import type { BackgroundRun, BackgroundScheduler } from './backgroundFetch';
import { onPreviewEvent } from './preview';

export type { BackgroundRun };

/** The event "backgroundRun" of the preview's window starts a run, with the run as `detail`; "backgroundRunEnd" follows. */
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

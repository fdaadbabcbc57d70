import BackgroundFetch, { type HeadlessEvent } from 'react-native-background-fetch';

/** One run of the task. `timeout` is set if its time is over and it must finish. */
export type BackgroundRun = HeadlessEvent;

export interface BackgroundScheduler {
  /** Registers the task that runs while the app is closed. */
  register: (task: (run: BackgroundRun) => Promise<void>) => void;
  finish: (taskId: string) => void;
  /** `onRun` is called for runs while the app is open. */
  configure: (options: { minimumFetchInterval: number }, onRun: (taskId: string) => void) => Promise<void>;
  stop: () => Promise<unknown>;
}

const options = {
  forceAlarmManager: true,
  stopOnTerminate: false,
  startOnBoot: true,
  enableHeadless: true,
  requiredNetworkType: BackgroundFetch.NETWORK_TYPE_ANY,
};

export const backgroundFetch: BackgroundScheduler = {
  register: (task) => BackgroundFetch.registerHeadlessTask(task),
  finish: (taskId) => BackgroundFetch.finish(taskId),
  configure: async ({ minimumFetchInterval }, onRun) => {
    try {
      await BackgroundFetch.configure({ ...options, minimumFetchInterval }, onRun, () => {});
    } catch {
      // Only iOS rejects, for example in low power mode, and there nothing runs in a closed app anyway.
    }
  },
  stop: () => BackgroundFetch.stop(),
};

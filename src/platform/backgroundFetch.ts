import BackgroundFetch, { type HeadlessEvent } from 'react-native-background-fetch';

/** One run of the task; with `timeout` set, the word that its time is over. */
export type BackgroundRun = HeadlessEvent;

export interface BackgroundScheduler {
  /** The task runs while the app is closed. */
  register: (task: (run: BackgroundRun) => Promise<void>) => void;
  finish: (taskId: string) => void;
  /** `onRun` is for the runs that come while the app is alive. */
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
      // Only iPhones refuse, as while they save power. There nothing runs in a closed app anyway.
    }
  },
  stop: () => BackgroundFetch.stop(),
};

import BackgroundFetch, { type HeadlessEvent } from 'react-native-background-fetch';

/** One run of the task; with `timeout` set, the word that its time is over. */
export type BackgroundRun = HeadlessEvent;

export interface BackgroundScheduler {
  /** The task runs while the app is closed. */
  register: (task: (run: BackgroundRun) => Promise<void>) => void;
  finish: (taskId: string) => void;
}

export const backgroundFetch: BackgroundScheduler = {
  register: (task) => BackgroundFetch.registerHeadlessTask(task),
  finish: (taskId) => BackgroundFetch.finish(taskId),
};

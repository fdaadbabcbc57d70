import { backgroundFetch } from '@/platform/lifecycle/backgroundFetch';

export const BackgroundFetchManager = {
  /**
   * `minimumFetchInterval` is in minutes. The background run itself does nothing while the app is alive:
   * steps are sent at the next start.
   */
  configure: (options: { minimumFetchInterval: number }) =>
    backgroundFetch.configure(options, backgroundFetch.finish),
  stop: () => backgroundFetch.stop(),
};

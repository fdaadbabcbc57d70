import { backgroundFetch } from '@/platform/backgroundFetch';

export const BackgroundFetchManager = {
  /** The interval is told in minutes. A run that finds the app alive has nothing to do: the next start sends. */
  configure: (options: { minimumFetchInterval: number }) =>
    backgroundFetch.configure(options, backgroundFetch.finish),
  stop: () => backgroundFetch.stop(),
};

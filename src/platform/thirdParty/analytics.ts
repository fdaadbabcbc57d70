import { getAnalytics, logEvent as log, setUserProperties as set } from '@react-native-firebase/analytics';

export type EventParams = Record<string, string | number | undefined>;

/** Errors of analytics are ignored, and never block the app. */
const attempt = async (send: () => unknown) => {
  try {
    await send();
  } catch {}
};

export const logEvent = (name: string, params: EventParams = {}) => {
  void attempt(() => log(getAnalytics(), name, params));
};

export const logScreenView = (screen_name: string) => logEvent('screen_view', { screen_name });

export const setUserProperties = (properties: Record<string, string>) => {
  void attempt(() => set(getAnalytics(), properties));
};

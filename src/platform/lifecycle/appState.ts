import { AppState, type AppStateStatus } from 'react-native';

/** Reports each change between foreground and background. Returns the unsubscribe function. */
export const onAppState = (listener: (state: AppStateStatus) => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

export const isInBackground = () => AppState.currentState === 'background';

/** Calls back once, when the customer returns to the app. The returned function cancels it. */
export const onNextReturn = (act: () => void) => {
  const stop = onAppState((state) => {
    if (state !== 'active') return;
    stop();
    act();
  });
  return stop;
};

/**
 * Calls back at once, or when the customer returns to the app: phones drop alerts and biometric prompts that
 * open in the background. The returned function cancels it.
 */
export const onForeground = (act: () => void) => {
  if (isInBackground()) return onNextReturn(act);
  act();
  return () => {};
};

export const waitForForeground = () => new Promise<void>(onForeground);

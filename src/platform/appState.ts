import { AppState, type AppStateStatus } from 'react-native';

/** Calls the listener at each change between foreground and background, until the returned function is called. */
export const onAppState = (listener: (state: AppStateStatus) => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

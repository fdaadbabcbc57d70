import { AppState, type AppStateStatus } from 'react-native';

/** Reports each change between foreground and background. Returns the unsubscribe function. */
export const onAppState = (listener: (state: AppStateStatus) => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

export const isInBackground = () => AppState.currentState === 'background';

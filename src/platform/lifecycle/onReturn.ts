import { onAppState } from './appState';

/** Reports each return to the app. Returns the unsubscribe function. */
export const onReturn = (listener: () => void) => onAppState((state) => state === 'active' && listener());

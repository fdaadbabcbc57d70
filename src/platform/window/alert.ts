import { Alert, type AlertButton } from 'react-native';
import { onForeground } from '../lifecycle/appState';
import { withDismissEvent } from './alertButtons';

export type { AlertButton };

/**
 * Shows a native alert, with a single "OK" if there are no buttons. On Android a new alert replaces the open
 * one, which then calls `onReplaced`. So does an alert that is open when Android restarts the screens, for example
 * after a change of the font size.
 */
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  onReplaced?: () => void,
) => {
  onForeground(() => Alert.alert(title, message, withDismissEvent(buttons), { onDismiss: onReplaced }));
};

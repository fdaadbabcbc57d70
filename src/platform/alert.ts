import { Alert, type AlertButton } from 'react-native';
import { withDismissEvent } from './alertButtons';

export type { AlertButton };

/**
 * Shows a native alert, with a single "OK" if there are no buttons. On Android a new alert replaces the open
 * one, which then calls `onReplaced`.
 */
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  onReplaced?: () => void,
) => Alert.alert(title, message, withDismissEvent(buttons), { onDismiss: onReplaced });

import { Alert, type AlertButton } from 'react-native';
import { withDismissEvent } from './alertButtons';

export type { AlertButton };

/**
 * The system's alert; without buttons it has a single "OK". On Android a later one takes its place: whoever waits
 * for an answer hears of that by `onReplaced`.
 */
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  onReplaced?: () => void,
) => Alert.alert(title, message, withDismissEvent(buttons), { onDismiss: onReplaced });

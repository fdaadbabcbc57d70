import { Alert, type AlertButton } from 'react-native';
import { withLeaving } from './alertButtons';

export type { AlertButton };

/** The system's alert; without buttons it has a single "OK". */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, withLeaving(buttons));

import type { AlertButton } from 'react-native';
import { createEmitter } from './emitter';

const OK: AlertButton = { text: 'OK' };

const { emit, subscribe } = createEmitter();

/** What lay under an alert comes back when the customer has left that. */
export const onAlertDismissed = subscribe;

/** Each tells that the alert is left. */
export const withDismissEvent = (buttons: AlertButton[] = [OK]): AlertButton[] =>
  buttons.map((button) => ({
    ...button,
    onPress: () => {
      emit();
      button.onPress?.();
    },
  }));

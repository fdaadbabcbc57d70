import type { AlertButton } from 'react-native';
import { createSignal } from './signal';

const OK: AlertButton = { text: 'OK' };

const { tell, listen } = createSignal();

/** What lay under an alert comes back when the customer has left that. */
export const onAlertLeft = listen;

/** Each tells that the alert is left. */
export const withLeaving = (buttons: AlertButton[] = [OK]): AlertButton[] =>
  buttons.map((button) => ({
    ...button,
    onPress: () => {
      tell();
      button.onPress?.();
    },
  }));

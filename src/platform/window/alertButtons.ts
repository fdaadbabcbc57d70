import type { AlertButton } from 'react-native';
import { createEmitter } from '../emitter';

const OK: AlertButton = { text: 'OK' };

const { emit, subscribe } = createEmitter();

/** Fires when an alert is dismissed, so that the screen under it can ignore an accidental second tap. */
export const onAlertDismissed = subscribe;

/** Makes every button emit the dismiss event. */
export const withDismissEvent = (buttons: AlertButton[] = [OK]): AlertButton[] =>
  buttons.map((button) => ({
    ...button,
    onPress: () => {
      emit();
      button.onPress?.();
    },
  }));

import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

export const hint = (text?: string) => ({ accessibilityHint: text });

/** Phones have no keyboard to press with. */
export const pressKeys = (_press?: Press) => ({});

/** For the text that names a pressable row. */
export const namedButton = (accessibilityLabel: string, accessibilityHint: string) =>
  ({ accessibilityRole: 'button', accessibilityLabel, accessibilityHint }) as const;

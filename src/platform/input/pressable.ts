import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

export const hint = (text?: string) => ({ accessibilityHint: text });

/** Phones don't need key events. */
export const pressKeys = (_press?: Press) => ({});

/** Accessibility props for the text that is the label of a pressable row. */
export const namedButton = (accessibilityLabel: string, accessibilityHint: string) =>
  ({ accessibilityRole: 'button', accessibilityLabel, accessibilityHint }) as const;

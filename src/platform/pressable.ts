import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

export const hint = (text?: string) => ({ accessibilityHint: text });

/** Phones have no keyboard to press with. */
export const pressKeys = (_press?: Press) => ({});

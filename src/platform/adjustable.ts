import type { AccessibilityActionEvent } from 'react-native';

export type Step = (by: 1 | -1) => void;

/** For what shows one of several things: screen readers swipe up or down on it for the next or the one before. */
export const adjustable = (step: Step) =>
  ({
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      step(nativeEvent.actionName === 'increment' ? 1 : -1),
  }) as const;

import type { AccessibilityActionEvent } from 'react-native';

export type Step = (by: 1 | -1) => void;

/** For elements that show one of several items: screen readers swipe up or down to change it. */
export const adjustable = (step: Step) =>
  ({
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      step(nativeEvent.actionName === 'increment' ? 1 : -1),
  }) as const;

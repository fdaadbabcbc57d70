import type { AccessibilityActionEvent } from 'react-native';
import { device } from '../device';

export type Step = (by: 1 | -1) => void;

/** Position of the item that is shown, from 1. */
export interface ItemPosition {
  now: number;
  max: number;
}

/** iPhones read numbers as percentages, and count from 0. */
const toValue = ({ now, max }: ItemPosition) =>
  device.os === 'ios' ? { text: `${now} di ${max}` } : { min: 1, max, now };

/** For elements that show one of several items: screen readers swipe up or down to change it. */
export const adjustable = (step: Step, position: ItemPosition) =>
  ({
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityValue: toValue(position),
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      step(nativeEvent.actionName === 'increment' ? 1 : -1),
  }) as const;

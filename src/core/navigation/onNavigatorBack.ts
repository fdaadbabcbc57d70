import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { Keyboard } from 'react-native';

/** In milliseconds. */
const REFOCUS_DELAY = 110;

/**
 * Subscribes to the swipe back and the header's arrow. The screen closes if the handler returns false.
 * Returns the unsubscribe function.
 */
export const onNavigatorBack = (
  navigation: StackNavigationProp<ParamListBase>,
  key: string,
  handler: () => boolean,
) => {
  /** How often the navigator has reported the same swipe: twice if it was very quick. */
  let reports = 0;

  const closeKeyboard = () => {
    if (navigation.isFocused()) Keyboard.dismiss();
  };

  const subscriptions = [
    navigation.addListener('transitionStart', ({ data }) => {
      const isReturning = !data.closing && reports > 0;
      reports = 0;
      if (!isReturning) return;
      // The navigator focuses the field again: at once or, if the swipe was short, after 100 ms.
      closeKeyboard();
      setTimeout(closeKeyboard, REFOCUS_DELAY);
    }),

    // Each report of a swipe begins with this event.
    navigation.addListener('transitionEnd', ({ data }) => {
      if (data.closing) reports += 1;
    }),

    navigation.addListener('beforeRemove', (event) => {
      // Only the navigator itself pops a route by its key. The app uses `goBack`.
      const { type, source } = event.data.action;
      if (type === 'POP' && source === key && (reports > 1 || handler())) event.preventDefault();
    }),
  ];
  return () => subscriptions.forEach((unsubscribe) => unsubscribe());
};

import { useCallback, useEffect, useRef } from 'react';
import { Keyboard, type ScrollView, TextInput, type View } from 'react-native';

/** For the end of a field, and for an error of two lines under it. */
const ROOM = 64;

/**
 * Phones scroll a list until the text that is typed stands above the keyboard. This scrolls on until what belongs
 * under the text does, too. So much of the list's end is `covered`.
 */
export const useFieldInSight = (covered: number) => {
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null);

  const show = useCallback(() => {
    const view = list.current?.getNativeScrollRef();
    if (!Keyboard.isVisible() || !view || !content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (x, top, width, height) => {
      const y = Math.min(top, top + height + ROOM + covered - view.clientHeight);
      if (y > view.scrollTop) list.current?.scrollTo({ y });
    });
  }, [covered]);

  useEffect(show, [show]);
  return { list: { ref: list, onFocus: show, onLayout: show }, content };
};

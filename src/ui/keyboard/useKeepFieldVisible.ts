import { useCallback, useEffect, useRef } from 'react';
import { Keyboard, type ScrollViewInstance, TextInput, type ViewInstance } from 'react-native';

/** Space for the bottom of the field and an error of two lines below it. */
const ROOM = 64;

/**
 * Phones scroll only until the typed text is above the keyboard. This scrolls further, until the bottom of
 * the field and its error are visible too. `covered` is the height that the keyboard covers.
 */
export const useKeepFieldVisible = (covered: number) => {
  const list = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);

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

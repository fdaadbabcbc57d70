import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

/** Browsers have no accessibility hints. Screen readers read this description after the label. */
export const hint = (text?: string) => ({
  ref: (element: unknown) => {
    if (!(element instanceof Element)) return;
    if (text) element.setAttribute('aria-description', text);
    else element.removeAttribute('aria-description');
  },
});

/** Enter and space press elements that the browser doesn't treat as buttons. */
export const pressKeys = (press?: Press) => ({
  onKeyDownCapture: (event: KeyboardEvent) => {
    const isPressing = event.key === 'Enter' || event.key === ' ';
    if (!isPressing || event.target !== event.currentTarget || event.currentTarget.tagName === 'BUTTON')
      return;

    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) press?.(event as unknown as GestureResponderEvent);
  },
});

/** In browsers the row itself is the button: a second one on its text would get the focus but do nothing. */
export const namedButton = (_label: string, _hint: string) => ({});

import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

/** Browsers know no hints; their screen readers read a description after the label. */
export const hint = (text?: string) => ({
  ref: (element: unknown) => {
    if (!(element instanceof Element)) return;
    if (text) element.setAttribute('aria-description', text);
    else element.removeAttribute('aria-description');
  },
});

/** Enter and the space bar press whatever the browser itself doesn't take for a button, and only that. */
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

/** The keyboard would stop at a text that is a button and does nothing: the row itself is one. */
export const namedButton = (_label: string, _hint: string) => ({});

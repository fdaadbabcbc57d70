import type { ScrollBarProps } from './scrollBar';

/** Longer than the opening animations of screens. */
const OPENING_DELAY = 500;

/** iPhones hide the bar unless the customer scrolls, but can show it for a moment once the screen is open. */
export const visibleScrollBar: ScrollBarProps = {
  ref: (view) => {
    if (view) setTimeout(() => view.flashScrollIndicators(), OPENING_DELAY);
  },
};

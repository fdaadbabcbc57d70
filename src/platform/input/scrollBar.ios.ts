import type { ScrollViewInstance } from 'react-native';

/** Longer than the opening animations of modals. */
const OPENING_DELAY = 500;

/** iPhones hide the bar unless the customer scrolls, but can show it for a moment once the modal is open. */
export const visibleScrollBar = {
  ref: (view: ScrollViewInstance | null) => {
    const timer = setTimeout(() => view?.flashScrollIndicators(), OPENING_DELAY);
    return () => clearTimeout(timer);
  },
};

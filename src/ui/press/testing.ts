import { screen } from '@testing-library/react';

/** Whether a touch reaches it, or ends at a cover over the box that it stands in. */
export const isTouchable = (element: Element) =>
  screen
    .queryAllByTestId('cover')
    .filter((cover) => cover.parentElement?.contains(element))
    .every((cover) => getComputedStyle(cover).pointerEvents === 'none');

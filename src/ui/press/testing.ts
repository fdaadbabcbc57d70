import { screen } from '@testing-library/react';

/** False while a `TouchGuard` around the element blocks touches. */
export const isTouchable = (element: Element) =>
  screen
    .queryAllByTestId('cover')
    .filter((cover) => cover.parentElement?.contains(element))
    .every((cover) => getComputedStyle(cover).pointerEvents === 'none');

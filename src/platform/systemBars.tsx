/** Only Android's bars take room from the whole app: on an iPhone each screen keeps clear of them itself. */
export { Fragment as AppWindow, Fragment as BetweenBars, Fragment as OverlayWindow } from 'react';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

export const useBars = () => none;

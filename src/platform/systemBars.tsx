/**
 * Only Android reserves room for the bars around the whole app. On iOS, each screen uses the safe area
 * itself.
 */
export { Fragment as AppWindow, Fragment as BetweenBars, Fragment as OverlayWindow } from 'react';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

export const useBars = () => none;

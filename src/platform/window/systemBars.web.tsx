import { noInsets } from './noInsets';

/** Browsers have no system bars. */
export { Fragment as AppWindow, Fragment as BetweenBars, Fragment as OverlayWindow } from 'react';

export const useBars = () => noInsets;

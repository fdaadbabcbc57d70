import type { TooltipIds } from './flows';

/** The steps whose bubble stands on the screen now. */
export const shownSteps = new Set<TooltipIds>();

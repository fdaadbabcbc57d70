import type { TooltipIds } from './flows';

/** Steps whose tooltip is currently on screen. */
export const shownSteps = new Set<TooltipIds>();

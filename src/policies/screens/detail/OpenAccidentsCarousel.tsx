import type { ReactElement } from 'react';
/** The open claims of the open policy. */
export const OpenAccidentsCarousel: () => ReactElement | null = () => null;

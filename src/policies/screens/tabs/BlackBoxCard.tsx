import type { ReactElement } from 'react';
/** Leads to the app of whoever runs the box in the open policy's car. */
export const BlackBoxCard: () => ReactElement | null = () => null;

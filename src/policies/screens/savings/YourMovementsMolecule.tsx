import type { ReactElement } from 'react';
/** Leads to what was paid into the open policy, and out of it. */
export const YourMovementsMolecule: () => ReactElement | null = () => null;

import type { ReactElement } from 'react';
/** The one service that matters most for the open policy. */
export const MainServiceCTAMolecule: () => ReactElement | null = () => null;

import type { PropsWithChildren } from 'react';

/** Browsers need no root view for gestures. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;

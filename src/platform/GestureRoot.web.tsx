import type { PropsWithChildren } from 'react';

/** Browsers swipe by themselves. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;

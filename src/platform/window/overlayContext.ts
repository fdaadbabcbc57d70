import { type ComponentType, createContext, type PropsWithChildren } from 'react';

/** The component that overlays are rendered in, if not in a native modal. */
export const OverlayContext = createContext<ComponentType<PropsWithChildren> | undefined>(undefined);

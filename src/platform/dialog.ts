const modal = { accessibilityViewIsModal: true } as const;

/** What the box of a window over the screen needs, so that nothing under it is read out or reached. */
export const useDialog = () => modal;

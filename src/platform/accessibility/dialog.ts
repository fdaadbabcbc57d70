const modal = { accessibilityViewIsModal: true } as const;

/** Props for the box of a modal, so that screen readers and the keyboard can't reach the screen below. */
export const useDialog = () => modal;

let numberOfOpen = 0;

/** Whether a sheet, for example, covers all screens. */
export const isOverlayOpen = () => numberOfOpen > 0;

/** Returns the function to call when the overlay closes. */
export const addOpenOverlay = () => {
  numberOfOpen += 1;
  return () => void (numberOfOpen -= 1);
};

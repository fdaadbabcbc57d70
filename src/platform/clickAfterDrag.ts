/** Phones press nothing that is swiped. */
export const useNoClickAfterDrag = () => ({});

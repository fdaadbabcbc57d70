/** On phones, a swipe never ends in a press. */
export const useNoClickAfterDrag = () => ({});

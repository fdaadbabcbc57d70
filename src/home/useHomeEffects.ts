/** What goes on as long as the customer is signed in. */
export const useHomeEffects = () => {};

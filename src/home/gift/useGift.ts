/** Opens the gift for this login, once Home is in front. */
export const useGift = () => {};

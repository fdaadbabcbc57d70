/** On iPhones, a closed keyboard has always ended the focus. */
export const blurWithKeyboard = () => {};

/** Lists and web pages make room for an iPhone's keyboard, and for a browser's, by themselves. */
export { Fragment as AboveKeyboard } from 'react';

/** Whether `AboveKeyboard` leaves nothing for the keyboard to cover. */
export const makesRoom = false;

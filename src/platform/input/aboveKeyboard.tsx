/** On iOS and in browsers, lists and web pages make room for the keyboard by themselves. */
export { Fragment as AboveKeyboard } from 'react';

/** Whether `AboveKeyboard` keeps its content clear of the keyboard. */
export const makesRoom: boolean = false;

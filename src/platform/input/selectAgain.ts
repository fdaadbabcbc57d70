import type { TextInputInstance } from 'react-native';

/** Only iPhones need it: see `selectAgain.ios.ts`. */
export const selectAgain = (_field: TextInputInstance | null, _text: string) => {};

import type { TextInputInstance } from 'react-native';

/** iPhones drop the selection of a field when the app replaces its text. */
export const selectAgain = (field: TextInputInstance | null, text: string) =>
  field?.setSelection(0, text.length);

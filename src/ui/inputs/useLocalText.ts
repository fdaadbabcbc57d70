import { useState } from 'react';

/**
 * Local text of a controlled input. The parent gets the trimmed text and passes it back as `value`, so a new
 * `value` replaces the local text only if it differs from the trimmed one. Otherwise the space in "Mario
 * Rossi" would vanish while typing. `undefined` clears the field.
 */
export const useLocalText = (value: string | undefined, trimValue: (text: string) => string) => {
  const [text, setText] = useState(value ?? '');
  const [prevValue, setPrevValue] = useState(value);

  if (value !== prevValue) {
    setPrevValue(value);
    if ((value ?? '') !== trimValue(text)) setText(value ?? '');
  }

  return [text, setText] as const;
};

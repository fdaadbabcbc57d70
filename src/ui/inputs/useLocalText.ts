import { useState } from 'react';

/**
 * The text as it stands in the field. The caller hears it trimmed and hands it back so: only a value that
 * says something else is taken over, or the blank of "Mario Rossi" would be lost while it is typed. One that
 * is taken away empties the field.
 */
export const useLocalText = (value: string | undefined, report: (text: string) => string) => {
  const [text, setText] = useState(value ?? '');
  const [prevValue, setPrevValue] = useState(value);

  if (value !== prevValue) {
    setPrevValue(value);
    if ((value ?? '') !== report(text)) setText(value ?? '');
  }

  return [text, setText] as const;
};

import { useState } from 'react';

/**
 * The text as it stands in the field. The caller hears it trimmed and hands it back so: only a value that
 * says something else is taken over, or the blank of "Mario Rossi" would be lost while it is typed. One that
 * is taken away empties the field.
 */
export const useOwnText = (value: string | undefined, report: (text: string) => string) => {
  const [text, setText] = useState(value ?? '');
  const [known, setKnown] = useState(value);

  if (value !== known) {
    setKnown(value);
    if ((value ?? '') !== report(text)) setText(value ?? '');
  }

  return [text, setText] as const;
};

import { localeManager } from '@/core/texts/localeManager';

/** What a screen reader says of a control after its name: "this button allows you to", and to what. */
export const joinHint = (...parts: string[]) =>
  [localeManager('accessibility.this_button_allows_you'), ...parts].join(' ');

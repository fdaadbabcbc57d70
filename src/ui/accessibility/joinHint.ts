import { localeManager } from '@/core/texts/localeManager';

/** Screen reader hint of a control: "this button allows you to", followed by the purpose. */
export const joinHint = (...parts: string[]) =>
  [localeManager('accessibility.this_button_allows_you'), ...parts].join(' ');

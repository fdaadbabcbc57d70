import type { LabelledValue } from '@/policies/model/detail/insuranceDetail';
import { valueNotes } from './noteTexts';

/** Notes on these values, each only once. */
export const getValueNotes = (values: readonly LabelledValue[] = []) => {
  const remaining = [...valueNotes];
  return values.flatMap(({ label }) => {
    const index = remaining.findIndex(({ word }) => label.toLowerCase().includes(word));
    return index < 0 ? [] : remaining.splice(index, 1).map(({ text }) => text);
  });
};

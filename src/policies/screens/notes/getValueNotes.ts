import type { LabelledValue } from '@/policies/model/detail/insuranceDetail';
import { valueNotes } from './noteTexts';

/** Notes on these values, each only once. */
export const getValueNotes = (values: readonly LabelledValue[] = []) => {
  const left = [...valueNotes];
  return values.flatMap(({ label }) => {
    const place = left.findIndex(({ word }) => label.toLowerCase().includes(word));
    return place < 0 ? [] : left.splice(place, 1).map(({ text }) => text);
  });
};

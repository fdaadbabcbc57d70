import { useState } from 'react';
import type { PickerValue } from './pickerValue';

const isSameList = <Value>(one: readonly Value[], other: readonly Value[]) =>
  one.length === other.length && one.every((value, index) => value === other[index]);

/** The caller's value, or the own choice while the caller has none. One that he takes back is gone. */
export const useSingleChoice = <Value extends PickerValue>(value?: Value) => {
  const [chosen, setChosen] = useState(value);
  const [prevValue, setPrevValue] = useState(value);
  const isGiven = value !== undefined && value !== null && value !== '';
  if (value !== prevValue || (isGiven && value !== chosen)) {
    setPrevValue(value);
    setChosen(value);
  }
  return [chosen, setChosen] as const;
};

/** Ticks on the open sheet; the caller's values whenever it is closed. */
export const useMultiChoice = <Value extends PickerValue>(values: readonly Value[], isOpen: boolean) => {
  const [ticked, setTicked] = useState(values);
  if (!isOpen && !isSameList(values, ticked)) setTicked(values);

  const toggle = (value: Value) =>
    setTicked(ticked.includes(value) ? ticked.filter((other) => other !== value) : [...ticked, value]);
  return [ticked, toggle] as const;
};

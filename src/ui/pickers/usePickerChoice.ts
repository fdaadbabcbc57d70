import { useState } from 'react';
import type { PickerValue } from './pickerValue';

const isSameList = <Value>(one: readonly Value[], other: readonly Value[]) =>
  one.length === other.length && one.every((value, index) => value === other[index]);

/** Controlled by `value` if there is one, otherwise local state. Clearing `value` also clears the choice. */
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

/** Ticked values while the sheet is open; reset to `values` when it closes. */
export const useMultiChoice = <Value extends PickerValue>(values: readonly Value[], isOpen: boolean) => {
  const [ticked, setTicked] = useState(values);
  if (!isOpen && !isSameList(values, ticked)) setTicked(values);

  const toggle = (value: Value) =>
    setTicked(ticked.includes(value) ? ticked.filter((other) => other !== value) : [...ticked, value]);
  return [ticked, toggle] as const;
};

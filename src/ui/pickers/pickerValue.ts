export const PickerValueType = { single: 'single', multi: 'multi' } as const;
export type PickerValueType = keyof typeof PickerValueType;

/** 0 and "0" are valid values, not empty ones. */
export type PickerValue = string | number;

export interface PickerItem<Value extends PickerValue = string> {
  label: string;
  value: Value;
}

const NOTHING = '-';

/** The first selected value and the number of the others. */
export const formatValues = ([first, ...others]: readonly PickerValue[]) => {
  if (first === undefined) return NOTHING;
  return others.length > 0 ? `${first} (+${others.length})` : String(first);
};

export const formatValue = <Value extends PickerValue>(data: readonly PickerItem<Value>[], value?: Value) =>
  data.find((item) => item.value === value)?.label ?? NOTHING;

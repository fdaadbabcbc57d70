export const PickerValueType = { single: 'single', multi: 'multi' } as const;
export type PickerValueType = keyof typeof PickerValueType;

/** 0 and "0" are values like any other. */
export type PickerValue = string | number;

export interface PickerItem<Value extends PickerValue = string> {
  label: string;
  value: Value;
}

const NOTHING = '-';

/** The first of the chosen values, and how many there are besides. */
export const formatValues = ([first, ...others]: readonly PickerValue[]) => {
  if (first === undefined) return NOTHING;
  return others.length > 0 ? `${first} (+${others.length})` : String(first);
};

export const formatValue = <Value extends PickerValue>(data: readonly PickerItem<Value>[], value?: Value) =>
  data.find((item) => item.value === value)?.label ?? NOTHING;

/** Creates a type guard for the values of a table. */
export const isValueInStringEnum =
  <Value extends string>(table: Record<string, Value>) =>
  (value: unknown): value is Value =>
    Object.values<unknown>(table).includes(value);

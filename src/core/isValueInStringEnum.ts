/** Makes the test that tells the values of a table from other values. */
export const isValueInStringEnum =
  <Value extends string>(table: Record<string, Value>) =>
  (value: unknown): value is Value =>
    Object.values<unknown>(table).includes(value);

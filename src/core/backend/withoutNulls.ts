const isThere = (value: unknown) => value !== null;

/** The backend may write `null` for missing values. This removes them from records and lists. */
export const withoutNulls = <Value>(value: Value): Value => {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.filter(isThere).map(withoutNulls) as Value;
  const fields = Object.entries(value).filter(([, field]) => isThere(field));
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)])) as Value;
};

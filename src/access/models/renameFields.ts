/** Renames the text fields of a backend record. Turns `null` into `undefined`. */
export const renameFields = <Name extends string, Field extends string>(
  fields: Record<Name, Field>,
  record: Partial<Record<Field, string>>,
) =>
  Object.fromEntries(
    Object.entries<Field>(fields).map(([name, field]) => [name, record[field] ?? undefined]),
  ) as {
    [Key in Name]?: string;
  };

/** Gives the texts of a backend record the names that they have in the app. One told as `null` is missing. */
export const renameFields = <Name extends string, Field extends string>(
  fields: Record<Name, Field>,
  record: Partial<Record<Field, string>>,
) =>
  Object.fromEntries(
    Object.entries<Field>(fields).map(([name, field]) => [name, record[field] ?? undefined]),
  ) as {
    [Key in Name]?: string;
  };

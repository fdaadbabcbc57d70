/** The backend's format for fields that a record type doesn't have. */
export const pairs = (values: Record<string, string | undefined>) =>
  Object.entries(values).flatMap(([Chiave, Valore]) => (Valore === undefined ? [] : [{ Chiave, Valore }]));

/** How the backend adds what its records have no field for. */
export const pairs = (values: Record<string, string | undefined>) =>
  Object.entries(values).flatMap(([Chiave, Valore]) => (Valore === undefined ? [] : [{ Chiave, Valore }]));

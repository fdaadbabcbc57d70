/** How the backend adds what its records have no field for. */
export interface InfoPair {
  Chiave: string;
  Valore?: string;
}

/** Of two values with one key, the later counts. */
export const readInfoPairs = (pairs: InfoPair[] = []): Record<string, string | undefined> =>
  Object.fromEntries(pairs.map(({ Chiave, Valore }) => [Chiave, Valore]));

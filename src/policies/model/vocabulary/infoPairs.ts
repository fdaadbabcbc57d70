/** Key-value pair for data that has no field in the backend's records. */
export interface InfoPair {
  Chiave: string;
  Valore?: string;
}

/** If a key occurs twice, the last value wins. */
export const readInfoPairs = (pairs: InfoPair[] = []): Record<string, string | undefined> =>
  Object.fromEntries(pairs.map(({ Chiave, Valore }) => [Chiave, Valore]));

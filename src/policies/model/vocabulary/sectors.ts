/** `v` is the life sector. */
export enum Sector {
  r,
  v,
  a,
}

/** The same in the answers of the backend. */
export const Settore = { A: 'A', V: 'V', R: 'R' } as const;

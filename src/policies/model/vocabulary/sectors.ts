/** `v` is life insurance. */
export enum Sector {
  r,
  v,
  a,
}

/** Sector codes in the backend's responses. */
export const Settore = { A: 'A', V: 'V', R: 'R' } as const;

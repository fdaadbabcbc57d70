import type { Policy } from './policies';

const PLATE = /, ([A-Z0-9]+)$/;

/** Plates of all vehicles that the policy insures. */
export const platesOf = ({ detail }: Policy) =>
  (detail.BeniAssicurati?.ListaBeni ?? []).flatMap(
    ({ MarcaModelloOTarga = '' }) => PLATE.exec(MarcaModelloOTarga)?.slice(1) ?? [],
  );

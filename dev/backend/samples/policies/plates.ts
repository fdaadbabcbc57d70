import type { Policy } from './policies';

const PLATE = /, ([A-Z0-9]+)$/;

/** Of all vehicles that a policy insures. */
export const platesOf = ({ detail }: Policy) =>
  (detail.BeniAssicurati?.ListaBeni ?? []).flatMap(
    ({ MarcaModelloOTarga = '' }) => PLATE.exec(MarcaModelloOTarga)?.slice(1) ?? [],
  );

/*
 * Lists a policy's documents, with two more for pensions, and numbers the links by position in the
 * joined list. Pension documents are therefore 5 and 6, and inserting a label earlier shifts the
 * numbers after it.
 */
import type { DocumentRecord } from '@/policies/model/documents/documentRecord';

/**
 * A label without a category leaves `CategoriaDocumento` undefined.
 */
const ofAll: [label: string, category?: string][] = [
  ['Condizioni di assicurazione'],
  ['Polizza firmata'],
  ['Questionario di adeguatezza', 'questionario'],
  ['Guida ai servizi', 'altridocumenti'],
];

const ofPensions: typeof ofAll = [
  ['Modulo di anticipazione', 'scaricabileiorp'],
  ['Nuove linee di investimento', 'NEWS'],
];

/** Their links lead to the pages that stand for the company's sites. */
export const documentsOf = (policy: { isPension: boolean; number: string }, origin: string) =>
  [...ofAll, ...(policy.isPension ? ofPensions : [])].map(
    ([Etichetta, CategoriaDocumento], index): DocumentRecord => ({
      Etichetta,
      CategoriaDocumento,
      Link: `${origin}/sites/documenti?polizza=${policy.number}&documento=${index + 1}`,
    }),
  );

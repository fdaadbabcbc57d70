/*
 * Lists a policy's documents with links to the given origin. Every policy has the first group;
 * pensions and policies flagged for every document get further groups, in a fixed order. Links
 * number the documents by position, so the same document can have different numbers: Comunicazione
 * di portafoglio is 5, but 7 for a pension.
 */
import type { DocumentRecord } from '@/policies/model/documents/documentRecord';

/**
 * Without a category, the record's CategoriaDocumento is undefined.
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

/**
 * Adds categories that the other groups don't use, for policies with hasEveryDocument.
 */
const ofEveryCategory: typeof ofAll = [
  ['Comunicazione di portafoglio', 'altro'],
  ['Questionario compilato', 'questionario di autovalutazione'],
  ['Istruzioni per il cliente', 'note operative'],
  ['Regolamento del fondo', 'fondo'],
];

interface Policy {
  isPension: boolean;
  hasEveryDocument?: boolean;
  number: string;
}

/** The links open the mock web sites. */
export const documentsOf = ({ isPension, hasEveryDocument, number }: Policy, origin: string) =>
  [...ofAll, ...(isPension ? ofPensions : []), ...(hasEveryDocument ? ofEveryCategory : [])].map(
    ([Etichetta, CategoriaDocumento], index): DocumentRecord => ({
      Etichetta,
      CategoriaDocumento,
      Link: `${origin}/sites/documenti?polizza=${number}&documento=${index + 1}`,
    }),
  );

import type { DetailRecord } from './detailRecord';

/** What the backend tells of every policy. */
export const minimalDetailRecord: DetailRecord = {
  NumeroPolizza: '1',
  CodiceAgenziaPolizza: '100',
  BeniAssicurati: { ListaBeni: [] },
  Pagamenti: { ListaPagamenti: [] },
  Anagrafica: { ListaValori: [] },
};

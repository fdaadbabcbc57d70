import type { DetailRecord } from './detailRecord';

/** The fields that the backend sends for every policy. */
export const minimalDetailRecord: DetailRecord = {
  NumeroPolizza: '1',
  CodiceAgenziaPolizza: '100',
  BeniAssicurati: { ListaBeni: [] },
  Pagamenti: { ListaPagamenti: [] },
  Anagrafica: { ListaValori: [] },
};

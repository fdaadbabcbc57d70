/*
 * Expands a few short tuples into support tickets in the backend's format, numbered from 7001 in
 * the order of the tuples.
 */
import { inDays } from './days';

/**
 * Ages are positive here and negated for `inDays`, so the opening dates move along with the
 * current day. The title also serves as the document type.
 */
const samples: [daysAgo: number, state: string, title: string, code: string][] = [
  [3, 'AttesaLavorazione', 'Cambio di linea', '01'],
  [25, 'AttesaCliente', 'Richiesta di anticipazione', '01'],
  [140, 'Chiuso', 'Informazioni sui versamenti', '02'],
];

/** What the holder of a pension has asked its fund for. */
export const tickets = samples.map(([daysAgo, Stato, TitoloTicket, CodiceTipologiaTicket], index) => ({
  IdTicket: String(7001 + index),
  TitoloTicket,
  AperturaTicket: inDays(-daysAgo),
  TipologiaTicket: 'Richiesta',
  CodiceFamigliaDocumento: '-1',
  TipologiaDocumento: TitoloTicket,
  CodiceTipologiaDocumento: '-1',
  CodiceTipologiaTicket,
  Stato,
}));

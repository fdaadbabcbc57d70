/** Claim statuses of the backend. */
export const APERTO = 'APERTO';
export const ACQUISITO = 'ACQUISITO';
export const ATTESA_APPROVAZIONE = 'ATTESA APPROVAZIONE';
export const CONFERMATO = 'CONFERMATO';
export const INTERLOCUTORIA = 'INTERLOCUTORIA';
export const EMISSIONE_MANDATO = 'EMISSIONE MANDATO';
export const ESPLETATO = 'ESPLETATO';
export const CHIUSO = 'CHIUSO';
export const CHIUSO_CON_RIPARAZIONE = 'CHIUSO CON RIPARAZIONE';
export const CHIUSO_SENZA_RIPARAZIONE = 'CHIUSO SENZA RIPARAZIONE';
export const ANNULLATO = 'ANNULLATO';
export const SENZA_SEGUITO = 'SENZA SEGUITO';

export const openStatuses: readonly string[] = [
  APERTO,
  ACQUISITO,
  ATTESA_APPROVAZIONE,
  CONFERMATO,
  INTERLOCUTORIA,
  EMISSIONE_MANDATO,
  ESPLETATO,
];
export const closedStatuses: readonly string[] = [CHIUSO, CHIUSO_CON_RIPARAZIONE, CHIUSO_SENZA_RIPARAZIONE];
export const statusesWithoutFollowUp: readonly string[] = [ANNULLATO, SENZA_SEGUITO];

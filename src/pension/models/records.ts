/** A branch of the fund's forms: a typology with its requests, or a form to download. */
export interface DocumentNodeRecord {
  Tag: string;
  TagCode: string;
  DownloadUrl?: string;
  Children?: DocumentTreeRecord['Children'];
}

export interface DocumentTreeRecord {
  Children?: { IORPNodoAlbero?: DocumentNodeRecord[] };
}

export interface TicketRecord {
  IdTicket: string;
  TitoloTicket: string;
  AperturaTicket?: string | null;
  TipologiaTicket?: string;
  CodiceFamigliaDocumento: string;
  TipologiaDocumento?: string;
  CodiceTipologiaDocumento: string;
  CodiceTipologiaTicket: string;
  Stato: string;
}

export interface TicketDetailRecord {
  /** The newest first. */
  Note: { Data: string; Testo: string; TipoNota: string }[];
  Descrizione?: string;
  Stato: string;
  Allegati: { IdAllegato: string; NomeFile: string; Url?: string }[];
}

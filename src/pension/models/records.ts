/** Node in the fund's tree of forms: a typology with its requests, or a form to download. */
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
  AperturaTicket?: string;
  TipologiaTicket?: string;
  CodiceFamigliaDocumento: string;
  TipologiaDocumento?: string;
  CodiceTipologiaDocumento: string;
  CodiceTipologiaTicket: string;
  Stato: string;
}

export interface NoteRecord {
  Data?: string;
  Testo?: string;
  TipoNota?: string;
}

export interface TicketDetailRecord {
  /** Newest first. */
  Note?: NoteRecord[];
  Descrizione?: string;
  Stato: string;
  Allegati?: { IdAllegato: string; NomeFile: string; Url?: string }[];
}

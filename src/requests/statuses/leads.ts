/** A request that waits for its agency, as the backend reports it. */
export interface LeadRecord {
  CodiceAgenzia: string;
  NumeroPolizza?: string;
  /** The code of what is asked for. */
  Azione: string;
  Guid?: string;
}

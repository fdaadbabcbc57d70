export interface KnmnvRecord {
  CodiceCompagnia?: string;
  IdAgenzia?: string;
  Kmnv?: string;
}

/** The customer's contract key at one agency. */
export class KnmnvModel {
  readonly companyCode?: string;
  readonly agencyId?: string;
  readonly knmnv?: string;

  constructor(record: KnmnvRecord) {
    this.companyCode = record.CodiceCompagnia;
    this.agencyId = record.IdAgenzia;
    this.knmnv = record.Kmnv;
  }
}

export interface AdRecord {
  CodiceAnnuncio?: string;
  /** Not shown to the customer yet. */
  AttivaByDefault?: boolean;
}

export const AdCodes = { gift: 'J1' } as const;

export class AdModel {
  readonly code?: string;
  readonly activeByDefault: boolean;

  constructor({ CodiceAnnuncio, AttivaByDefault }: AdRecord) {
    this.code = CodiceAnnuncio;
    this.activeByDefault = Boolean(AttivaByDefault);
  }
}

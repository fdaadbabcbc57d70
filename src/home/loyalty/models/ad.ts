export interface AdRecord {
  CodiceAnnuncio?: string;
  /** It is still to be shown. */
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

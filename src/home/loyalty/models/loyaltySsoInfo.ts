export interface SsoInfoRecord {
  Token?: string;
  Url?: string;
  /** Set if the customer can't be signed in to the site. */
  CodErrore?: string;
}

/** Data that sign the customer in to the site of the loyalty programme. */
export class LoyaltySsoInfoModel {
  readonly token?: string;
  readonly url?: string;

  constructor({ Token, Url }: SsoInfoRecord) {
    this.token = Token;
    this.url = Url;
  }
}

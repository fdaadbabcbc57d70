export interface SsoInfoRecord {
  Token?: string;
  Url?: string;
  /** Set when there is nothing to sign on to. */
  CodErrore?: string;
}

/** Signs the customer on to the site of the loyalty programme. */
export class LoyaltySsoInfoModel {
  readonly token?: string;
  readonly url?: string;

  constructor({ Token, Url }: SsoInfoRecord) {
    this.token = Token;
    this.url = Url;
  }
}

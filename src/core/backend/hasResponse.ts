export const TOKEN_EXPIRED = 'TOKENEXPIRED';

/** False for a call that ended without a response because the session is over. */
export const hasResponse = <Data>(response: Data | typeof TOKEN_EXPIRED | undefined): response is Data =>
  response !== undefined && response !== TOKEN_EXPIRED;

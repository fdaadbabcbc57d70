export const TOKEN_EXPIRED = 'TOKENEXPIRED';

/** False for a call that ended without a response because the session is over. */
export const hasResponse = <Answer>(answer: Answer | typeof TOKEN_EXPIRED | undefined): answer is Answer =>
  answer !== undefined && answer !== TOKEN_EXPIRED;

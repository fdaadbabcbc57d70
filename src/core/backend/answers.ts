export const TOKEN_EXPIRED = 'TOKENEXPIRED';

/** Tells what the backend answered from the marks of a call that got no answer. */
export const hasResponse = <Answer>(answer: Answer | typeof TOKEN_EXPIRED | undefined): answer is Answer =>
  answer !== undefined && answer !== TOKEN_EXPIRED;

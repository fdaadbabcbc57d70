import type { ApiParams } from '@/core/backend/apiParams';
import { fetchAnswer } from '@/core/backend/fetchAnswer';

/** The identity provider's factors open with the access token. */
export const fetchFactors = <Answer = unknown>(apiParams: ApiParams, attempts = 3) =>
  fetchAnswer<Answer>(apiParams, true, undefined, attempts, false, true);

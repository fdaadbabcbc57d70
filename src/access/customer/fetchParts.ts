import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchAnswer } from '@/core/backend/fetchAnswer';

/** `fetchAnswer` for workers that check each part of the answer: a call that fails has none. */
export function* fetchParts<Answer>(apiParams: ApiParams): SagaGenerator<Partial<Answer>> {
  try {
    return yield* fetchAnswer<Answer>(apiParams);
  } catch {
    return {};
  }
}

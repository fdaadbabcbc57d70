import type { SagaGenerator } from 'typed-redux-saga';
import { isAnswer } from '@/core/backend/answers';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchGen } from '@/core/backend/fetchGen';
import type { CipherAnswer } from './actions';

/** Each caller gets the answer to its own call, however many are under way; nothing when it fails. */
export function* callCipher(apiParams: ApiParams): SagaGenerator<CipherAnswer | undefined> {
  try {
    const answer = yield* fetchGen<CipherAnswer>(apiParams, false);
    return isAnswer(answer) ? answer : undefined;
  } catch {
    return undefined;
  }
}

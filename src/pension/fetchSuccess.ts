import type { SagaGenerator } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';

/** `fetchAnswer` for the services of pensions, which say in their answers whether they did as they were asked. */
export function* fetchSuccess<Answer>(...args: Parameters<typeof fetchAnswer>): SagaGenerator<Answer> {
  const answer = yield* fetchAnswer<Answer & { Success?: boolean }>(...args);
  if (answer.Success !== true) throw new Error('The pension service refused');
  return answer;
}

import type { SagaGenerator } from 'typed-redux-saga';
import { getTopRoute } from '@/core/navigation/navigator';
import type { handOffLoading } from './actions';
import { encrypt } from './encrypt';

/** The screens that wait for their text. One that shows another policy meanwhile is another. */
const waiting = new Set<object | undefined>();

export function* handOff({
  payload: { data, open },
}: ReturnType<typeof handOffLoading>): SagaGenerator<void> {
  const screen = getTopRoute();
  if (!data || waiting.has(screen)) return;
  waiting.add(screen);
  try {
    const text = yield* encrypt(data);
    if (text && getTopRoute() === screen) open(text);
  } finally {
    waiting.delete(screen);
  }
}

import type { Action } from 'redux';
import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { cacheInsurance } from '../cache/actions';
import { getCachedInsurances } from '../cache/selectors';
import type { CachedInsurance } from '../cache/state';
import { putIfStillOpen } from './putIfStillOpen';

type Part = keyof CachedInsurance;
type DataOf<Name extends Part> = NonNullable<CachedInsurance[Name]>;

interface Load<Name extends Part> {
  fetch: () => SagaGenerator<DataOf<Name> | undefined>;
  /** Incomplete data isn't cached, so that the next visit loads it again. */
  isComplete?: () => boolean;
  success: (data: DataOf<Name>) => Action;
  error: (failure: unknown) => Action;
}

function* fetchOnce<Name extends Part>(key: string, name: Name, { fetch, isComplete }: Load<Name>) {
  const cached = (yield* select(getCachedInsurances))[key]?.[name];
  if (cached) return cached as DataOf<Name>;
  const data = yield* fetch();
  if (!data) throw new Error(`The response has no ${name}`);
  if (isComplete && !isComplete()) return data;
  yield* put(cacheInsurance({ insuranceKey: key, key: name, data } as Parameters<typeof cacheInsurance>[0]));
  return data;
}

/** Loads a part of a policy. It stays in the cache until the policies are refreshed. */
export function* loadPart<Name extends Part>(key: string, name: Name, load: Load<Name>) {
  try {
    const data = yield* fetchOnce(key, name, load);
    yield* putIfStillOpen(key, load.success(data));
  } catch (failure) {
    yield* putIfStillOpen(key, load.error(failure));
  }
}

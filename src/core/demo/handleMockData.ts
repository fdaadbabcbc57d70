import { delay, put, select, type SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { warnOfUnavailableService } from '@/core/warn';
import { resetMockDataAction } from './actions';
import { getRecordedPlace } from './recordedPlace';
import { getMockData } from './selectors';
import type { MockData } from './state';

const PAUSE = 300;

/** Answers a call from the recorded answers; resolves to nothing where there is none. */
export function* handleMockData(call: ApiParams): SagaGenerator<unknown> {
  const mockData = yield* select(getMockData);
  if (!mockData) throw new Error('The demo data has not arrived.');

  const { path, key } = getRecordedPlace(call);
  if (path in mockData) {
    yield* delay(PAUSE);
    const recorded = mockData[path];
    return key === undefined ? recorded : (recorded as MockData | null)?.[key];
  }
  if (path === ApiPaths.getCampaignsUser) throw new Error('The demo data holds no campaigns.');

  if (path === ApiPaths.getClientUserWeb) {
    warnOfUnavailableService();
    yield* put(resetMockDataAction());
  }
  return undefined;
}

import { delay, put, select, type SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { showServiceUnavailable } from '@/core/showWarning';
import { resetMockDataAction } from './actions';
import { getMockDataKey } from './mockDataKey';
import { getMockData } from './selectors';
import type { MockData } from './state';

const RETRY_DELAY = 300;

/** Resolves to the recorded response of a call, or to undefined if there is none. */
export function* handleMockData(call: ApiParams): SagaGenerator<unknown> {
  const mockData = yield* select(getMockData);
  if (!mockData) throw new Error('The demo data has not arrived.');

  const { path, key } = getMockDataKey(call);
  if (path in mockData) {
    yield* delay(RETRY_DELAY);
    const recorded = mockData[path];
    return key === undefined ? recorded : (recorded as MockData | null)?.[key];
  }
  if (path === ApiPaths.getCampaignsUser) throw new Error('The demo data holds no campaigns.');

  if (path === ApiPaths.getClientUserWeb) {
    showServiceUnavailable();
    yield* put(resetMockDataAction());
  }
  return undefined;
}

import { put } from 'typed-redux-saga';
import { ensureClientCode } from '@/access/customer/ensureCustomer';
import { expectRecord } from '@/core/backend/expectRecord';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import {
  getWeatherLocationsError,
  type getWeatherLocationsLoading,
  getWeatherLocationsSuccess,
} from './actions';
import { readZone, type ZoneRecord } from './weatherModel';

interface Response {
  /** Missing if the customer has no places. */
  ZoneList?: ZoneRecord[];
}

export function* getWeatherLocations({ apiParams }: ReturnType<typeof getWeatherLocationsLoading>) {
  try {
    yield* ensureClientCode();
    const { ZoneList = [] } = expectRecord(yield* fetchOrThrow<Response>(apiParams));
    yield* put(getWeatherLocationsSuccess(readEach(ZoneList, readZone)));
  } catch {
    yield* put(getWeatherLocationsError());
  }
}

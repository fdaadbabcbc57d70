import { put } from 'typed-redux-saga';
import { ensureClientCode } from '@/access/customer/ensureCustomer';
import { expectList } from '@/core/backend/expectList';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import {
  getWeatherLocationsError,
  type getWeatherLocationsLoading,
  getWeatherLocationsSuccess,
} from './actions';
import { readZone, type ZoneRecord } from './weatherModel';

interface Response {
  Success?: boolean;
  ZoneList?: ZoneRecord[];
}

export function* getWeatherLocations({ apiParams }: ReturnType<typeof getWeatherLocationsLoading>) {
  try {
    yield* ensureClientCode();
    const { Success, ZoneList } = yield* fetchOrThrow<Response>(apiParams);
    const zones = expectList(ZoneList, Success === true);
    yield* put(getWeatherLocationsSuccess(readEach(zones, readZone)));
  } catch {
    yield* put(getWeatherLocationsError());
  }
}

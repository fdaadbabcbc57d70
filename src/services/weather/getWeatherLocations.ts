import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  getWeatherLocationsError,
  type getWeatherLocationsLoading,
  getWeatherLocationsSuccess,
} from './actions';
import { readZone, type ZoneRecord } from './weatherModel';

export function* getWeatherLocations({ apiParams }: ReturnType<typeof getWeatherLocationsLoading>) {
  try {
    const { ZoneList } = yield* fetchAnswer<{ ZoneList: ZoneRecord[] }>(apiParams);
    yield* put(getWeatherLocationsSuccess(ZoneList.map(readZone)));
  } catch {
    yield* put(getWeatherLocationsError());
  }
}

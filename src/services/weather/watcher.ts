import { onLeading, onLatest } from '@/core/workers/takeActions';
import * as types from './actionTypes';
import { getWeatherLocations } from './getWeatherLocations';
import { setWeatherLocation } from './setWeatherLocation';

export function* actionWatcher() {
  // The latest request wins: a list requested before a place was added doesn't include it.
  yield onLatest(types.GET_WEATHER_LOCATIONS_LOADING, getWeatherLocations);
  yield onLeading(types.SET_WEATHER_SELECTED_LOCATION_LOADING, setWeatherLocation);
}

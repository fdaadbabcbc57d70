import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
import { weatherInitialState, type WeatherState } from './state';

export const weatherReducer = createReducer<WeatherState, ActionsOf<typeof actions>>(weatherInitialState, {
  GET_WEATHER_LOCATIONS_LOADING: () => ({ load: true, error: false }),
  GET_WEATHER_LOCATIONS_SUCCESS: (locations) => ({ locations, load: false }),
  GET_WEATHER_LOCATIONS_ERROR: () => ({ load: false, error: true }),
  SET_WEATHER_SEARCH_STRING: (search) => ({ search }),
  SET_WEATHER_AUTOCOMPLETE: (autocomplete) => ({ autocomplete }),
  SET_WEATHER_FIRST_TIME: (ifFirstTime) => ({ ifFirstTime }),
});

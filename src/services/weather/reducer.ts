import { weatherInitialState, type WeatherState } from './state';

export const weatherReducer = (state: WeatherState = weatherInitialState): WeatherState => state;

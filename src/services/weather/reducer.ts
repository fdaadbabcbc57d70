import { createReducer } from '@/core/createReducer';
import { weatherInitialState } from './state';

export const weatherReducer = createReducer(weatherInitialState, {});

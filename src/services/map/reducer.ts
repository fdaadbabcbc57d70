import { createReducer } from '@/core/createReducer';
import { geoLocatorInitialState } from './state';

export const requestReducer = createReducer(geoLocatorInitialState, {});

import { geoLocatorInitialState, type GeoLocatorState } from './state';

export const requestReducer = (state: GeoLocatorState = geoLocatorInitialState): GeoLocatorState => state;

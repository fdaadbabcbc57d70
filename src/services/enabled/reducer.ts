import { servicesInitialState, type ServicesState } from './state';

export const servicesReducer = (state: ServicesState = servicesInitialState): ServicesState => state;

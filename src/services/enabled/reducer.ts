import { createReducer } from '@/core/createReducer';
import { servicesInitialState } from './state';

export const servicesReducer = createReducer(servicesInitialState, {});

import { createReducer } from '@/core/createReducer';
import { insurancesInitialState } from './state';

export const insurancesReducer = createReducer(insurancesInitialState, {});

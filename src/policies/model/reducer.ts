import { insurancesInitialState, type InsurancesState } from './state';

export const insurancesReducer = (state: InsurancesState = insurancesInitialState): InsurancesState => state;

import { createReducer } from '@/core/createReducer';
import { openAccidentInitialState } from './state';

export const accidentReducer = createReducer(openAccidentInitialState, {});

import { createReducer } from '@/core/createReducer';
import { wellnessInitialState } from './state';

export const wellnessReducer = createReducer(wellnessInitialState, {});

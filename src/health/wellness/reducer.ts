import { wellnessInitialState, type WellnessState } from './state';

export const wellnessReducer = (state: WellnessState = wellnessInitialState): WellnessState => state;

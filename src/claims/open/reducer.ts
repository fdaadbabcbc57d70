import { openAccidentInitialState, type OpenAccidentState } from './state';

export const accidentReducer = (state: OpenAccidentState = openAccidentInitialState): OpenAccidentState =>
  state;

import { iorpInitialState, type IorpState } from './state';

export const iorpReducer = (state: IorpState = iorpInitialState): IorpState => state;

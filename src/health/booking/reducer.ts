import { createReducer } from '@/core/createReducer';
import { bookingInitialState } from './state';

export const bookingReducer = createReducer(bookingInitialState, {});

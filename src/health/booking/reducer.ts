import { bookingInitialState, type BookingState } from './state';

export const bookingReducer = (state: BookingState = bookingInitialState): BookingState => state;

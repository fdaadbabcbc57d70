import { useAppSelector } from '@/core/state';
import { bookingInitialState, type BookingState } from './state';

/** What a screen shows of the bookings. Once it has been emptied, its screens move out of sight, and show it as it was. */
export const useBookingData = <Name extends 'form' | 'homeForm' | 'histories'>(
  name: Name,
): BookingState[Name] =>
  useAppSelector(
    ({ booking }) => booking[name],
    (before, now) => before === now || now === bookingInitialState[name],
  );

import { useAppSelector } from '@/core/state';
import { bookingInitialState, type BookingState } from './state';

/**
 * Selects a part of the booking state. Ignores its reset, so that a closing screen keeps its content while it
 * animates out.
 */
export const useBookingData = <Name extends 'form' | 'homeForm' | 'histories'>(
  name: Name,
): BookingState[Name] =>
  useAppSelector(
    ({ booking }) => booking[name],
    (before, now) => before === now || now === bookingInitialState[name],
  );

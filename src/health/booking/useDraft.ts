import { useAppSelector } from '@/core/state';
import { bookingInitialState, type BookingState } from './state';

/** A form that is being filled in. Once it has been emptied, its screens move out of sight, and show it as it was. */
export const useDraft = <Name extends 'form' | 'homeForm'>(name: Name): BookingState[Name] =>
  useAppSelector(
    ({ booking }) => booking[name],
    (before, now) => before === now || now === bookingInitialState[name],
  );

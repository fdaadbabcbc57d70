import { useEffect } from 'react';
import { useAppDispatch } from '@/core/state';
import { useToday } from '@/core/useClock';
import { compareDays } from '@/policies/model/rules/days';
import { saveBookingFormDatePreferenceInputByKeyAction, saveBookingFormStringInputAction } from '../actions';
import type { BookingForm } from '../models/bookingForm';
import { getDatePreferencesToRender } from '../models/datePreferences';

/** Removes chosen days that have passed: an unfinished booking may stay open for days. */
export const useRemovePastDays = ({ dueDate, datePreferences }: BookingForm) => {
  const dispatch = useAppDispatch();
  const today = useToday();

  useEffect(() => {
    const isPast = (day: string) => compareDays(day, today) < 0;
    if (dueDate && isPast(dueDate)) dispatch(saveBookingFormStringInputAction({ key: 'dueDate' }));
    getDatePreferencesToRender(datePreferences)
      .filter(([, { fullDate = '' }]) => isPast(fullDate))
      .forEach(([key]) => dispatch(saveBookingFormDatePreferenceInputByKeyAction({ key, value: {} })));
  }, [dispatch, today, dueDate, datePreferences]);
};

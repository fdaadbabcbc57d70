import { useState } from 'react';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { LargeFieldsContext } from '@/ui/inputs/fieldTextStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { FormPage } from '@/ui/layout/FormPage';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { CalendarPicker } from '@/ui/pickers/CalendarPicker';
import { TimeListPicker } from '@/ui/pickers/TimeListPicker';
import { formatTimeSlot, splitTimeSlots } from '@/ui/pickers/timeSlots';
import { useCurrentDay } from '@/ui/pickers/useCurrentDay';
import { colors, fonts } from '@/ui/theme';
import { saveBookingFormDatePreferenceInputByKeyAction } from '../actions';
import { bookingDatePreferencesHours, isDatePreferenceTimeSlotValid } from '../models/datePreferences';
import { useBookingData } from '../useBookingData';
import { useBookingMinDate } from './useBookingMinDate';

/** Hour that separates morning and afternoon slots. */
const NOON = 14;

/** Edits a preferred day and time slot. They are stored when the customer saves them. */
export const BookingDatePreferenceInput = ({ route }: RouteProps<'BookingDatePreferenceInput'>) => {
  const { datePreferenceKey: key } = route.params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { isTabletView } = useFluidLayout();
  const { datePreferences } = useBookingData('form');
  const closeOnce = useCloseOnce(route.key);
  const [saved] = useState(datePreferences[key]);
  const [{ fullDate, fullTime }, setPreference] = useState(saved);
  const isNew = fullDate !== saved.fullDate || fullTime !== saved.fullTime;

  const hours = bookingDatePreferencesHours.filter(
    (slot) => fullDate && isDatePreferenceTimeSlotValid(datePreferences, fullDate, slot),
  );
  const save = () =>
    closeOnce(() =>
      dispatch(saveBookingFormDatePreferenceInputByKeyAction({ key, value: { fullDate, fullTime } })),
    );

  return (
    <FormPage
      footer={
        <CustomButton
          buttonStyle={{ backgroundColor: colors.blue_web }}
          disabled={!fullDate || !fullTime || !isNew}
          onPress={save}
          textStyle={isTabletView && { fontSize: fonts.h3Size }}
          title={t('profile.shared.save')}
        />
      }
      onClose={() => closeOnce()}
      title={t('booking.booking_booking_details_data_input_button_title')}
    >
      <LargeFieldsContext value={isTabletView}>
        <CalendarPicker
          currentDay={useCurrentDay(fullDate)}
          dateTitle={t('booking.booking_details_date_preference_input')}
          minDate={useBookingMinDate()}
          onSelected={(_, day) => day !== fullDate && setPreference({ fullDate: day })}
        />
        <TimeListPicker
          customRange={splitTimeSlots(hours, NOON)}
          disabled={!fullDate}
          emptyText={t('agency.no_agency_hours_available')}
          onSelect={(_, slot, isMorning) =>
            setPreference({ fullDate, fullTime: formatTimeSlot(slot, isMorning) })
          }
          value={fullTime}
        />
      </LargeFieldsContext>
    </FormPage>
  );
};

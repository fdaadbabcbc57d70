import { BoxType } from '@/core/kinds/boxType';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { ContactBox } from '@/ui/blocks/ContactBox';
import { SummaryCard } from '@/ui/flow/SummaryCard';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { useTouchGuardOnChange } from '@/ui/press/TouchGuard';
import { colors } from '@/ui/theme';
import { saveBookingFormDatePreferenceInputByKeyAction } from '../actions';
import type { BookingForm, DatePreferenceKey } from '../models/bookingForm';
import { getDatePreferencesToRender, getEmptyDatePreferenceKey } from '../models/datePreferences';
import { getDatePreferenceRows } from '../models/summaryCards';

const edit = (datePreferenceKey: DatePreferenceKey) =>
  navigateTo(Screens.bookingDatePreferenceInput, { datePreferenceKey });

/** The customer's preferred days and times. */
export const DatePreferences = ({ preferences }: { preferences: BookingForm['datePreferences'] }) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const chosen = getDatePreferencesToRender(preferences);
  const free = getEmptyDatePreferenceKey(preferences);
  useTouchGuardOnChange(chosen.length);

  return (
    <FieldGroup title="booking.booking_booking_details_data_input_date_input_description">
      {chosen.map(([key, preference]) => (
        <SummaryCard
          backgroundColor={colors.white}
          deleteEnabled
          editEnabled
          key={key}
          onDeletePress={() => dispatch(saveBookingFormDatePreferenceInputByKeyAction({ key, value: {} }))}
          onEditPress={() => edit(key)}
          rows={getDatePreferenceRows(preference)}
        />
      ))}
      {free && (
        <ContactBox
          onPress={() => edit(free)}
          type={BoxType.ADD}
          value={t('booking.booking_booking_details_data_input_button_title')}
        />
      )}
    </FieldGroup>
  );
};

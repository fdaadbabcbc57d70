import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { Attachments } from '@/requests/uploads/Attachments';
import { FlowForm } from '@/ui/flow/FlowForm';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { DatePreferences } from '../dates/DatePreferences';
import { DueDateField } from '../dates/DueDateField';
import type { BookingPageProps } from '../host/bookingPageProps';
import { BookingPages } from '../models/bookingFlow';
import { getBookingPageTitle } from '../models/bookingRecap';
import { hasBookingDate } from '../models/datePreferences';

/** Appointment day or preferred days, and the doctor's prescription. */
export const BookingDetailsDataInputPage = ({ flow, form, upload, goToPrevPage }: BookingPageProps) => {
  const { t } = useLocalization();
  const { isAlreadyBooked, dueDate, datePreferences } = form;

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () => navigateTo(Screens.bookingSummary),
        nextDisabled: !hasBookingDate(form) || !upload.areReady('files'),
      }}
      title={getBookingPageTitle(BookingPages.bookingDetailsDataInput, flow)}
    >
      {isAlreadyBooked ? (
        <DueDateField dueDate={dueDate} flow={flow} />
      ) : (
        <DatePreferences preferences={datePreferences} />
      )}
      <FieldGroup title="booking.booking_booking_details_data_input_file_uploader_title">
        <Attachments
          title={t('booking.booking_booking_details_data_input_file_uploader_placeholder')}
          upload={upload}
        />
      </FieldGroup>
    </FlowForm>
  );
};

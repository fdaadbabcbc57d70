import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { OptionCard } from '@/ui/flow/OptionCard';
import { saveBookingFormTypeInputAction } from '../actions';
import type { BookingPageProps } from '../host/bookingPageProps';
import { BookingPages } from '../models/bookingFlow';
import { bookingOnsetOfPathologyCardsData } from '../models/choices';

/** Time since the first symptoms. */
export const OnsetOfPathologyPickerPage = ({
  form: { onsetOfPathology },
  goToNextPage,
  goToPrevPage,
}: BookingPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () => goToNextPage(BookingPages.healthFacilityInputSelection),
        nextDisabled: !onsetOfPathology,
      }}
      title={t('booking.booking_onset_of_pathology_picker_title')}
    >
      {bookingOnsetOfPathologyCardsData.map(({ id, title }) => (
        <OptionCard
          active={id === onsetOfPathology}
          id={id}
          key={id}
          onPress={(value) => dispatch(saveBookingFormTypeInputAction({ key: 'onsetOfPathology', value }))}
          title={t(title)}
        />
      ))}
    </FlowForm>
  );
};

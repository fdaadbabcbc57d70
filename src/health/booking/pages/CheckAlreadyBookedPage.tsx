import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { OptionCard } from '@/ui/flow/OptionCard';
import type { BookingPageProps } from '../host/bookingPageProps';
import { BookingPages } from '../models/bookingFlow';
import { bookingBooleanInputCardsData } from '../models/choices';

/** The answer determines the content of the pages that follow. */
export const CheckAlreadyBookedPage = ({
  form: { isAlreadyBooked },
  answerAlreadyBooked,
  goToNextPage,
  goToPrevPage,
}: BookingPageProps) => {
  const { t } = useLocalization();

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () => goToNextPage(BookingPages.examTypeInfoInput),
        nextDisabled: isAlreadyBooked === undefined,
      }}
      title={t('booking.booking_check_already_booked_title')}
    >
      {bookingBooleanInputCardsData.map(({ id, title }) => (
        <OptionCard
          active={isAlreadyBooked === (id === 'yes')}
          id={id}
          key={id}
          onPress={() => answerAlreadyBooked(id === 'yes')}
          title={t(title)}
        />
      ))}
    </FlowForm>
  );
};

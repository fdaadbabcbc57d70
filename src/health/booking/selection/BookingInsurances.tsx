import { Analytics } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getInsurancesCardBooking } from '@/policies/model/selectors/eligible';
import { PolicyPicker } from '@/policies/screens/lists/PolicyPicker';

/** Lets the customer choose the policy for a medical booking. */
export const BookingInsurances = () => {
  const { t } = useLocalization();
  const policies = useAppSelector(getInsurancesCardBooking);

  return (
    <PolicyPicker
      onPick={({ id }) => {
        Analytics.request.onInsurancePressInMedicalReservationFlow();
        navigateTo(Screens.booking, { insuranceId: id });
      }}
      policies={policies}
      text={t('booking.booking_insurances_subtitle')}
      title={t('booking.booking_insurances_title')}
    />
  );
};

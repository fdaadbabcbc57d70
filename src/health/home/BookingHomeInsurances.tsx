import { Analytics } from '@/core/analytics/analytics';
import { ServiceType } from '@/core/kinds/serviceType';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getInsurancesCardHomeAssistance } from '@/policies/model/selectors/eligible';
import { PolicyPicker } from '@/policies/screens/lists/PolicyPicker';
import { useServiceInfo } from '@/services/info/useServiceInfo';
import { resetBookingInsurancesFirstTimeAction } from '../booking/actions';

/** Lets the customer choose the home for a craftsman. */
export const BookingHomeInsurances = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const policies = useAppSelector(getInsurancesCardHomeAssistance);
  const isFirstTime = useAppSelector(({ booking }) => booking.isFirstTime);
  useServiceInfo(ServiceType.homeAssistance, isFirstTime, () =>
    dispatch(resetBookingInsurancesFirstTimeAction()),
  );

  return (
    <PolicyPicker
      columns={1}
      onPick={({ id }) => {
        Analytics.request.onHomeInsurancePress();
        navigateTo(Screens.bookingHomeProfessional, { insuranceId: id, isFromServices: true });
      }}
      policies={policies}
      text={t('booking.booking_insurances_subtitle')}
      title={t('homeAssistance.booking_home_insurances_title')}
    />
  );
};

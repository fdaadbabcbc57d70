import type { ComponentProps } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { MedicalReservationType } from '@/core/analytics/request';
import { closeRoute, isOnTop, navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useOnceOnTop } from '@/core/navigation/useOnceOnTop';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useOpenPolicy } from '@/policies/screens/detail/useOpenPolicy';
import { ServiceOption } from '@/ui/blocks/ServiceOption';
import { Images } from '@/ui/images';
import { CardPair } from '@/ui/layout/CardPair';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { GradientPage } from '@/ui/layout/GradientPage';
import { Shimmer } from '@/ui/loading/Shimmer';
import { getBookingHistoryInfoLoadingAction, setBookingFlowAction } from '../actions';
import { BookingFlowType, initBookingFlow } from '../models/bookingFlow';

/** Product code of policies whose visits have their own flow. */
const DAY_BY_DAY = '10026';

const { onReservationTypePressInMedicalReservationFlow: logPress } = Analytics.request;

const useCardHeight = () => (useFluidLayout().isFontScaling ? 185 : 145);

/** Kinds of bookings that the policy doesn't include are shown, but disabled. */
const Choice = (card: ComponentProps<typeof ServiceOption>) => (
  <ServiceOption
    {...card}
    disabledButton={!card.active}
    disabledIcon
    hasLargeImage
    minHeight={useCardHeight()}
  />
);

const ChoiceLoader = () => <Shimmer style={{ height: useCardHeight(), borderRadius: 8 }} />;

/** Kinds of bookings that the policy includes, and its earlier requests. */
export const BookingSelection = ({ route: { key, params } }: RouteProps<'Booking'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { policy, isFailed } = useOpenPolicy({ id: params.insuranceId, mayBeOpen: true });

  useOnceOnTop(isFailed, () => navigateTo(Screens.error, { onAcknowledgePress: () => closeRoute(key) }));
  useOnceOnTop(policy?.hasBooking === false, () =>
    navigateTo(Screens.error, { title: t('booking.booking_selection_error_modal_title') }),
  );

  const begin = (type: BookingFlowType) => {
    // Ignore a second quick tap: it would change the kind of the booking that the first one started.
    if (!policy || !isOnTop(Screens.booking)) return;
    logPress(
      type === BookingFlowType.recovery
        ? MedicalReservationType.recovery
        : MedicalReservationType.visits_exams,
    );
    dispatch(setBookingFlowAction(initBookingFlow(type, policy)));
    navigateTo(Screens.bookingDetails);
  };

  const showHistory = () => {
    if (!policy) return;
    logPress(MedicalReservationType.requests);
    navigateTo(Screens.bookingHistory);
    dispatch(getBookingHistoryInfoLoadingAction(policy));
  };

  return (
    <GradientPage title={t('booking.booking_screen_title')}>
      {policy ? (
        <>
          <CardPair>
            <Choice
              active={policy.hasBooking && policy.recovery}
              description={t('booking.booking_first_card_description')}
              image={Images.ic_prenota_medico}
              onPress={() => begin(BookingFlowType.recovery)}
              title={t('booking.booking_first_card_title')}
            />
            <Choice
              active={policy.hasBooking && policy.extraRecovery}
              description={t('booking.booking_second_card_description')}
              image={Images.ic_prenota_medico}
              onPress={() =>
                begin(
                  policy.productCode === DAY_BY_DAY
                    ? BookingFlowType.extraRecoveryDayByDay
                    : BookingFlowType.extraRecovery,
                )
              }
              title={t('booking.booking_second_card_title')}
            />
          </CardPair>
          <Choice
            active={policy.hasBooking}
            description={t('booking.booking_third_card_description')}
            image={Images.ic_garanzia_generica}
            onPress={showHistory}
            title={t('booking.booking_third_card_title')}
          />
        </>
      ) : (
        <>
          <CardPair>
            <ChoiceLoader />
            <ChoiceLoader />
          </CardPair>
          <ChoiceLoader />
        </>
      )}
    </GradientPage>
  );
};

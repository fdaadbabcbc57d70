import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLeaving } from '@/core/navigation/useLeaving';
import type { RootState } from '@/core/state';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowFrame } from '@/ui/flow/FlowFrame';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { resetBookingFormDataAction } from '../actions';
import type { BookingFlowType } from '../models/bookingFlow';
import { BookingSteps } from './BookingSteps';

const titles: Record<BookingFlowType, TextKey> = {
  recovery: 'booking.booking_details_title_recovery',
  extraRecovery: 'booking.booking_details_title_extraRecovery',
  extraRecoveryDayByDay: 'booking.booking_details_title_extraRecovery',
};

/** Asks for a booking page by page. It was begun on the screen before, and ends with this one. */
export const BookingDetails = ({ route: { key } }: RouteProps<'BookingDetails'>) => {
  const { t } = useLocalization();
  const { dispatch, getState } = useStore<RootState>();
  const [flow] = useState(() => getState().booking.flow);
  const exit = useFlowExit(key);

  useLeaving(() => {
    // The next booking may have begun by now.
    if (getState().booking.flow === flow) dispatch(resetBookingFormDataAction());
  });

  if (!flow) return null;
  return (
    <FlowFrame exit={exit} title={t(titles[flow.type])} type={FlowExitModalTypes.booking}>
      <BookingSteps flow={flow} onExitPress={exit.askToLeave} />
    </FlowFrame>
  );
};

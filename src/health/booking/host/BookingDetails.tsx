import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import type { RootState } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { resetBookingFormDataAction } from '../actions';
import { getFlowTexts } from '../models/flowTexts';
import { BookingSteps } from './BookingSteps';

/** Pages of a booking. The previous screen starts the booking; closing this one resets it. */
export const BookingDetails = ({ route: { key } }: RouteProps<'BookingDetails'>) => {
  const { t } = useLocalization();
  const { dispatch, getState } = useStore<RootState>();
  const [flow] = useState(() => getState().booking.flow);
  const exit = useFlowExit(key);

  useOnScreenRemoved(() => {
    // Don't reset the next booking, which may have started already.
    if (getState().booking.flow === flow) dispatch(resetBookingFormDataAction());
  });

  if (!flow) return null;
  return (
    <FlowLayout exit={exit} title={t(getFlowTexts(flow).title)} type={FlowExitModalTypes.booking}>
      <BookingSteps flow={flow} onExitPress={exit.askToLeave} />
    </FlowLayout>
  );
};

import { useDeferredValue } from 'react';
import { closeRoute, navigateTo, popToTabs } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useOnceOnTop } from '@/core/navigation/useOnceOnTop';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Attachments } from '@/requests/uploads/Attachments';
import { useUploadSession } from '@/requests/uploads/useUploadSession';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowForm } from '@/ui/flow/FlowForm';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { resetBookingHomeFormAction } from '../booking/actions';
import { useBookingData } from '../booking/useBookingData';
import { isHomeFormFilledIn } from './homeForm';
import { HomeFields } from './HomeFields';
import { useHomeAssistanceGuard } from './useHomeAssistanceGuard';

type Props = RouteProps<'BookingHomeProfessional'>;

const Form = ({ route }: Props) => {
  const { insuranceId, isFromServices = false } = route.params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const form = useBookingData('homeForm');
  const upload = useUploadSession();
  const exit = useFlowExit(route.key, () => (isFromServices ? popToTabs : closeRoute)(route.key));
  useBackHandler(exit.askToLeave);
  useOnScreenRemoved(() => dispatch(resetBookingHomeFormAction()));
  const isOffered = useHomeAssistanceGuard(route);
  useOnceOnTop(isOffered && upload.isRefused, () =>
    navigateTo(Screens.error, { title: t('homeAssistance.home_booking_professional_error_modal_title') }),
  );

  return (
    <FlowLayout
      exit={exit}
      title={t('homeAssistance.home_booking_professional_title')}
      type={FlowExitModalTypes.homeBooking}
    >
      <FlowForm
        footer={{
          onBackPress: exit.askToLeave,
          onNextPress: () => navigateTo(Screens.bookingHomeProfessionalSummary, { insuranceId }),
          nextDisabled: !isHomeFormFilledIn(form) || !upload.areReady(),
        }}
      >
        <HomeFields form={form} />
        <FieldGroup isOptional title="homeAssistance.home_booking_professional_carica_foto">
          <Attachments
            hint="Max n°5 file"
            title={t('homeAssistance.home_booking_professional_attach_foto')}
            upload={upload}
          />
        </FieldGroup>
      </FlowForm>
    </FlowLayout>
  );
};

/**
 * Requests a craftsman. A deep link can change the policy of the open screen. Then nothing is rendered once,
 * so that the old form unmounts and resets its state before the new one mounts.
 */
export const BookingHomeForm = ({ route }: Props) => {
  const { insuranceId } = route.params;
  const ended = useDeferredValue(insuranceId) !== insuranceId;

  return ended ? null : <Form key={insuranceId} route={route} />;
};

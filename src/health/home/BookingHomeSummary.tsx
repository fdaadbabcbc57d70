import { popToTabs, returnToForm } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useToday } from '@/core/useClock';
import { useActiveUploadSession } from '@/requests/uploads/useUploadSession';
import { DataSummary } from '@/ui/flow/DataSummary';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowForm } from '@/ui/flow/FlowForm';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { FlowPageTitle } from '@/ui/flow/FlowPageTitle';
import { SummaryDataCell } from '@/ui/flow/SummaryDataCell';
import { summaryRow } from '@/ui/flow/summaryRow';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { postBookingHomeFormLoadingAction } from '../booking/actions';
import { useBookingData } from '../booking/useBookingData';
import { getProfessionalLabelFromType } from './homeForm';

const change = () => returnToForm(Screens.bookingHomeProfessional);

/** Summary of the request for a craftsman, which can be changed or sent. */
export const BookingHomeSummary = ({
  route: { key, params },
}: RouteProps<'BookingHomeProfessionalSummary'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const form = useBookingData('homeForm');
  const today = useToday();
  const { files, areReady } = useActiveUploadSession();
  const exit = useFlowExit(key, () => popToTabs(key));

  return (
    <FlowLayout
      exit={exit}
      title={t('homeAssistance.home_booking_professional_title')}
      type={FlowExitModalTypes.homeBooking}
    >
      <FlowForm
        footer={{
          nextButtonTitle: t('common.buttons.btn_send_request'),
          nextDisabled: !areReady(),
          onNextPress: () => dispatch(postBookingHomeFormLoadingAction(params.insuranceId)),
        }}
      >
        <FlowPageTitle title={t('openAccident.verify_data')} />
        <SummaryDataCell
          cardTitle={t(getProfessionalLabelFromType(form))}
          onIconPress={change}
          title={t('homeAssistance.home_booking_professional_profession_requested')}
        />
        <SummaryDataCell
          cardTitle={form.activationCausal}
          onIconPress={change}
          title={t('homeAssistance.home_booking_professional_cause_of_activation')}
        />
        <DataSummary
          documents={
            files.length
              ? [{ label: 'homeAssistance.home_booking_professional_Summary_your_attachments', files }]
              : undefined
          }
          onIconPress={change}
          summary={{
            title: t('booking.booking_booking_details_data_input_title'),
            rows: [
              summaryRow('homeAssistance.home_booking_professional_Summary_booking_date', today),
              summaryRow('homeAssistance.home_booking_professional_phone_number_label', form.phoneNumber),
            ],
          }}
        />
      </FlowForm>
    </FlowLayout>
  );
};

import { useState } from 'react';
import { useStore } from 'react-redux';
import { popToTabs } from '@/core/navigation/navigator';
import { returnToPage } from '@/core/navigation/pagerHolder';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import type { RootState } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useActiveUploadSession } from '@/requests/uploads/useUploadSession';
import { DataSummary } from '@/ui/flow/DataSummary';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowForm } from '@/ui/flow/FlowForm';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { FlowPageTitle } from '@/ui/flow/FlowPageTitle';
import { SummaryDataCell } from '@/ui/flow/SummaryDataCell';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { postBookingFormLoadingAction } from '../actions';
import { BookingPages } from '../models/bookingFlow';
import {
  getBookingPageSummaryData,
  getBookingPageTitle,
  getDataCellPropsByPage,
} from '../models/bookingRecap';
import { hasBookingDate } from '../models/datePreferences';
import { useBookingData } from '../useBookingData';

/** Summary of a booking, where each answer can be changed before it is sent. */
export const BookingSummary = ({ route: { key } }: RouteProps<'BookingSummary'>) => {
  const { t } = useLocalization();
  const { dispatch, getState } = useStore<RootState>();
  const [flow] = useState(() => getState().booking.flow);
  const form = useBookingData('form');
  const { files, areReady } = useActiveUploadSession();
  const exit = useFlowExit(key, () => popToTabs(key));
  useBackHandler(exit.askToLeave);

  if (!flow) return null;

  /** No change button for pages that this flow doesn't have. */
  const getChange = (page: BookingPages) => {
    const found = flow.possiblePages.find(({ name }) => name === page);
    return found && (() => returnToPage(Screens.bookingDetails, found.position));
  };

  const cell = (page: BookingPages) => {
    const props = getDataCellPropsByPage(page, form);
    return props.cardTitle && <SummaryDataCell {...props} onIconPress={getChange(page)} />;
  };

  const block = (page: BookingPages, documents?: typeof files) => (
    <DataSummary
      documents={
        documents?.length
          ? [{ label: 'booking.booking_summary_documents_label', files: documents }]
          : undefined
      }
      onIconPress={getChange(page)}
      summary={{
        title: getBookingPageTitle(page, flow),
        rows: getBookingPageSummaryData(page, flow, form),
      }}
    />
  );

  return (
    <FlowLayout exit={exit} title={t('booking.booking_summary_title')} type={FlowExitModalTypes.booking}>
      <FlowForm
        footer={{
          nextButtonTitle: t('common.buttons.btn_send_request'),
          nextDisabled: !hasBookingDate(form) || !areReady('files'),
          onNextPress: () => dispatch(postBookingFormLoadingAction()),
        }}
      >
        <FlowPageTitle title={t('openAccident.verify_data')} />
        {block(BookingPages.insuredPicker)}
        {cell(BookingPages.checkAlreadyBooked)}
        {form.examTypeInfo && block(BookingPages.examTypeInfoInput)}
        {cell(BookingPages.onsetOfPathologyPicker)}
        {form.healthFacilityInfo && block(BookingPages.healthFacilityInputSelection)}
        {block(BookingPages.bookingDetailsDataInput, files)}
      </FlowForm>
    </FlowLayout>
  );
};

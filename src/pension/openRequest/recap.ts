import { localeManager } from '@/core/texts/localeManager';
import { summaryRow } from '@/ui/flow/summaryRow';
import { DEFAULT_DESCRIPTION } from '../models/ticketDetail';
import type { IorpOpenRequestFormModel } from '../selectors';
import { OpenRequestPages } from './flow';

export const getOpenRequestPageTitle = (page: OpenRequestPages) =>
  localeManager(
    page === OpenRequestPages.chooseTypology
      ? 'iorp.open_request_summary_choose_typology_title'
      : 'iorp.open_request_summary_edit_documents_title',
  );

export const getOpenRequestPageSummaryData = (
  page: OpenRequestPages,
  { selectedTypology, selectedRequest, description }: IorpOpenRequestFormModel,
) =>
  page === OpenRequestPages.chooseTypology
    ? [
        summaryRow('iorp.open_request_summary_selected_typology_title', selectedTypology?.title ?? '-'),
        summaryRow('iorp.open_request_summary_selected_request_title', selectedRequest?.title ?? '-'),
      ]
    : [summaryRow('iorp.open_request_summary_request_description', description ?? DEFAULT_DESCRIPTION)];

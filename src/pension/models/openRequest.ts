import { localeManager } from '@/core/texts/localeManager';
import { summaryRow } from '@/ui/flow/summaryRow';

/** The pages of a request to the fund; each number is the page's place in the pager. */
export enum OpenRequestPages {
  chooseTypology,
  editDocuments,
}

export const DEFAULT_DESCRIPTION = 'Nessuna descrizione inserita';

/** What the customer has entered, as far as the recap shows it. */
export interface OpenRequestData {
  selectedTypology?: { title: string };
  selectedRequest?: { title: string };
  description?: string;
}

export const getOpenRequestPageTitle = (page: OpenRequestPages) =>
  localeManager(
    page === OpenRequestPages.chooseTypology
      ? 'iorp.open_request_summary_choose_typology_title'
      : 'iorp.open_request_summary_edit_documents_title',
  );

export const getOpenRequestPageSummaryData = (
  page: OpenRequestPages,
  { selectedTypology, selectedRequest, description }: OpenRequestData,
) =>
  page === OpenRequestPages.chooseTypology
    ? [
        summaryRow('iorp.open_request_summary_selected_typology_title', selectedTypology?.title ?? '-'),
        summaryRow('iorp.open_request_summary_selected_request_title', selectedRequest?.title ?? '-'),
      ]
    : [summaryRow('iorp.open_request_summary_request_description', description ?? DEFAULT_DESCRIPTION)];

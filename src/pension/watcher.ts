import { onEvery, onFirst, onLatest } from '@/core/workers/take';
import {
  GET_IORP_DOCUMENTS_LOADING,
  GET_IORP_TICKET_DETAIL_ATTACHMENT_LOADING,
  GET_IORP_TICKET_DETAIL_LOADING,
  GET_IORP_TICKETS_LOADING,
  NAVIGATE_TO_IORP_QUOTATION_WEBSITE,
  POST_IORP_INCREMENT_SHOW_COUNTER_LOADING,
} from './actionTypes';
import { postIorpIncrementShowCounter } from './questionnaire/postIorpIncrementShowCounter';
import { navigateToIorpQuotationWebsite } from './quotation/navigateToIorpQuotationWebsite';
import { getIorpDocuments } from './tickets/getIorpDocuments';
import { getIorpTicketDetail } from './tickets/getIorpTicketDetail';
import { getIorpTicketDetailAttachment } from './tickets/getIorpTicketDetailAttachment';
import { getIorpTickets } from './tickets/getIorpTickets';

export function* actionWatcher() {
  yield onEvery(GET_IORP_DOCUMENTS_LOADING, getIorpDocuments);
  yield onEvery(GET_IORP_TICKETS_LOADING, getIorpTickets);
  yield onLatest(GET_IORP_TICKET_DETAIL_LOADING, getIorpTicketDetail);
  yield onFirst(GET_IORP_TICKET_DETAIL_ATTACHMENT_LOADING, getIorpTicketDetailAttachment);
  yield onLatest(NAVIGATE_TO_IORP_QUOTATION_WEBSITE, navigateToIorpQuotationWebsite);
  yield onEvery(POST_IORP_INCREMENT_SHOW_COUNTER_LOADING, postIorpIncrementShowCounter);
}

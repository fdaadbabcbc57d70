import { onEvery, onLeading, onLatest } from '@/core/workers/takeActions';
import {
  GET_IORP_DOCUMENTS_LOADING,
  GET_IORP_TICKET_DETAIL_ATTACHMENT_LOADING,
  GET_IORP_TICKET_DETAIL_LOADING,
  GET_IORP_TICKETS_LOADING,
  NAVIGATE_TO_IORP_QUOTATION_WEBSITE,
  POST_IORP_INCREMENT_SHOW_COUNTER_LOADING,
  POST_QUESTIONNAIRE_LOADING,
  START_IORP_OPEN_REQUEST_LOADING,
  START_IORP_UPDATE_REQUEST_LOADING,
} from './actionTypes';
import { postIorpIncrementShowCounter } from './questionnaire/postIorpIncrementShowCounter';
import { postQuestionnaire } from './questionnaire/postQuestionnaire';
import { navigateToIorpQuotationWebsite } from './quotation/navigateToIorpQuotationWebsite';
import { getIorpDocumentsLoading } from './tickets/getIorpDocumentsLoading';
import { getIorpTicketDetail } from './tickets/getIorpTicketDetail';
import { getIorpTicketDetailAttachment } from './tickets/getIorpTicketDetailAttachment';
import { getIorpTicketsLoading } from './tickets/getIorpTicketsLoading';
import { openIORPRequest } from './tickets/openIORPRequest';
import { updateIORPRequest } from './tickets/updateIORPRequest';

export function* actionWatcher() {
  yield onEvery(GET_IORP_DOCUMENTS_LOADING, getIorpDocumentsLoading);
  yield onEvery(GET_IORP_TICKETS_LOADING, getIorpTicketsLoading);
  yield onLatest(GET_IORP_TICKET_DETAIL_LOADING, getIorpTicketDetail);
  yield onLeading(GET_IORP_TICKET_DETAIL_ATTACHMENT_LOADING, getIorpTicketDetailAttachment);
  yield onLeading(START_IORP_OPEN_REQUEST_LOADING, openIORPRequest);
  yield onLeading(START_IORP_UPDATE_REQUEST_LOADING, updateIORPRequest);
  yield onLatest(NAVIGATE_TO_IORP_QUOTATION_WEBSITE, navigateToIorpQuotationWebsite);
  yield onEvery(POST_IORP_INCREMENT_SHOW_COUNTER_LOADING, postIorpIncrementShowCounter);
  yield onLeading(POST_QUESTIONNAIRE_LOADING, postQuestionnaire);
}

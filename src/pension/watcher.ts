import { onEvery, onLatest } from '@/core/workers/take';
import {
  GET_IORP_TICKETS_LOADING,
  NAVIGATE_TO_IORP_QUOTATION_WEBSITE,
  POST_IORP_INCREMENT_SHOW_COUNTER_LOADING,
} from './actionTypes';
import { getIorpTickets } from './tickets/getIorpTickets';
import { postIorpIncrementShowCounter } from './questionnaire/postIorpIncrementShowCounter';
import { navigateToIorpQuotationWebsite } from './quotation/navigateToIorpQuotationWebsite';

export function* actionWatcher() {
  yield onEvery(GET_IORP_TICKETS_LOADING, getIorpTickets);
  yield onLatest(NAVIGATE_TO_IORP_QUOTATION_WEBSITE, navigateToIorpQuotationWebsite);
  yield onEvery(POST_IORP_INCREMENT_SHOW_COUNTER_LOADING, postIorpIncrementShowCounter);
}

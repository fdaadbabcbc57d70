import { put, select } from 'typed-redux-saga';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { IORPRequestTypologiesCodes } from '@/policies/model/pension/requestTypologies';
import { failure } from '@/ui/modals/withLoadingModal';
import {
  getIorpDocumentsLoadingAction,
  getIorpTicketDetailErrorAction,
  type getIorpTicketDetailLoadingAction,
  getIorpTicketDetailSuccessAction,
} from '../actions';
import { fetchPensionResponse } from '../fetchPensionResponse';
import type { TicketDetailRecord } from '../models/records';
import { readTicketDetail } from '../models/ticketDetail';
import { getIorpDocuments, getTicketDetail } from '../selectors';

type Load = ReturnType<typeof getIorpTicketDetailLoadingAction>;

/** The ticket's screen links to the blank form of the request, which is among the fund's documents. */
function* loadMissingForms({ ticket, policy: { iorpProduct } }: Load['payload']) {
  if (ticket.code !== IORPRequestTypologiesCodes.newRequest || !iorpProduct) return;
  const { data, loading } = yield* select(getIorpDocuments, iorpProduct);
  if (!data && !loading) yield* put(getIorpDocumentsLoadingAction(iorpProduct));
}

/**
 * If the first load fails, closes the ticket and shows an error. If a reload fails, the ticket stays as it
 * was.
 */
export function* getIorpTicketDetail({ payload, apiParams }: Load) {
  const { screen, ticket } = payload;
  yield* loadMissingForms(payload);
  try {
    const response = yield* fetchPensionResponse<TicketDetailRecord>(apiParams);
    yield* put(getIorpTicketDetailSuccessAction(screen, readTicketDetail(response, ticket)));
  } catch {
    const shown = yield* select(getTicketDetail);
    yield* put(getIorpTicketDetailErrorAction(screen));
    if (shown.screen !== screen || shown.data) return;
    closeScreens(Screens.iorpTicketDetail);
    failure()();
  }
}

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

/** The form that a request was made with is found among those of its fund. */
function* loadMissingForms({ ticket, policy: { iorpProduct } }: Load['payload']) {
  if (ticket.code !== IORPRequestTypologiesCodes.newRequest || !iorpProduct) return;
  const { data, loading } = yield* select(getIorpDocuments, iorpProduct);
  if (!data && !loading) yield* put(getIorpDocumentsLoadingAction(iorpProduct));
}

/** A ticket that doesn't load closes with its error; one that is shown already stays as it was. */
export function* getIorpTicketDetail({ payload, apiParams }: Load) {
  const { screen, ticket } = payload;
  yield* loadMissingForms(payload);
  try {
    const answer = yield* fetchPensionResponse<TicketDetailRecord>(apiParams);
    yield* put(getIorpTicketDetailSuccessAction(screen, readTicketDetail(answer, ticket)));
  } catch {
    const shown = yield* select(getTicketDetail);
    yield* put(getIorpTicketDetailErrorAction(screen));
    if (shown.screen !== screen || shown.data) return;
    closeScreens(Screens.iorpTicketDetail);
    failure()();
  }
}

import { all, call, put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import {
  getAdsStatusLoadingAction,
  getJakalaSSOInfoLoadingAction,
  setJakalaStatusValueAction,
} from '@/home/loyalty/actions';
import { enableTours } from '@/ui/tour/enableTours';
import {
  getCampaignsUserErrorAction,
  getCampaignsUserSuccessAction,
  getRefundsUserLoadingAction,
  type getCampaignsUserLoadingAction,
} from '../actions/campaigns';
import { CampaignModel, type CampaignRecord } from '../models/campaigns';
import { getAllBehaviours, getUserInformation } from '../selectors';
import { fetchCampaignLists } from './campaignLists';

function* startLoyalty() {
  yield* put(getAdsStatusLoadingAction());
  yield* put(setJakalaStatusValueAction('active'));
  yield* put(getJakalaSSOInfoLoadingAction());
}

/** With loyalty, the tours wait for its data. Without it they are enabled at once. */
function* enableToursWithoutLoyalty() {
  yield* put(setJakalaStatusValueAction('disabled'));
  yield* enableTours(false);
}

/** Loads the campaigns, which decide whether the customer has loyalty and refunds. */
export function* getCampaignsUser({ apiParams }: ReturnType<typeof getCampaignsUserLoadingAction>) {
  try {
    const { response, lists } = yield* all({
      response: call(fetchOrThrow<{ payload: CampaignRecord[] }>, apiParams, { auth: false }),
      lists: call(fetchCampaignLists),
    });
    const campaigns = readEach(response.payload, (record) => new CampaignModel(record));

    const customer = yield* select(getUserInformation);
    const { data: behaviours } = yield* select(getAllBehaviours);
    if (!customer || !behaviours) throw new Error('The customer or the initiatives are missing');
    const user = customer
      .checkIsLoyalty(campaigns, lists.loyalty)
      .checkIsRefund(behaviours, campaigns, lists.ristorni);

    if (user.hasLoyalty) yield* startLoyalty();
    else yield* enableToursWithoutLoyalty();
    if (user.isRefundPresent) yield* put(getRefundsUserLoadingAction(user));
    yield* put(getCampaignsUserSuccessAction({ user, campaigns }));
  } catch {
    yield* put(getCampaignsUserErrorAction());
  }
}

import { call, type SagaGenerator } from 'typed-redux-saga';
import { getActiveValues, hasFetchedValues, reloadActiveValues } from '@/core/configuration/activeValues';
import { untilLate } from '@/core/workers/untilLate';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';

/** Remote configuration: codes of campaigns and initiatives, and titles of special refunds. */
interface CampaignLists {
  loyalty: string[];
  ristorni: string[];
  ristorni_speciale: string[];
}

export const readCampaignLists = async (): Promise<CampaignLists> => {
  await reloadActiveValues();
  const { campagne } = getActiveValues();
  return { loyalty: [], ristorni: [], ristorni_speciale: [], ...JSON.parse(campagne || '{}') };
};

const fetchValues = () =>
  remoteConfiguration.fetch().then(
    () => true,
    () => false,
  );

/** Fetches the latest lists. Some networks block the service: the lists of the last fetch are used then. */
export function* fetchCampaignLists(): SagaGenerator<CampaignLists> {
  const isFetched = yield* untilLate(call(fetchValues));
  const lists = yield* call(readCampaignLists);
  if (!isFetched && !hasFetchedValues()) throw new Error('The lists have never been fetched');
  return lists;
}

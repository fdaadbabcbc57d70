import { getActiveValues, reloadActiveValues } from '@/core/configuration/activeValues';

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

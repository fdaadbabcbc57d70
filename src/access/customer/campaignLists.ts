import { readRemoteValues } from '@/core/configuration/remoteValues';

/** Remote configuration: codes of campaigns and initiatives, and titles of special refunds. */
interface CampaignLists {
  loyalty: string[];
  ristorni: string[];
  ristorni_speciale: string[];
}

export const readCampaignLists = async (): Promise<CampaignLists> => {
  const { campagne } = await readRemoteValues();
  return { loyalty: [], ristorni: [], ristorni_speciale: [], ...JSON.parse(campagne || '{}') };
};

import type { AdModel } from './models/ad';
import { LoyaltiesStatuses, type LoyaltiesStatus } from './models/loyaltiesStatuses';
import type { LoyaltyCatalogPointsModel } from './models/loyaltyCatalogPoints';
import type { LoyaltyInstantWinModel } from './models/loyaltyInstantWin';
import type { LoyaltySsoInfoModel } from './models/loyaltySsoInfo';

interface Loaded<Data> {
  load: boolean;
  data?: Data;
}

export interface LoyaltiesState {
  status: LoyaltiesStatus;
  catalogPoints: Loaded<LoyaltyCatalogPointsModel>;
  instantWin: Loaded<LoyaltyInstantWinModel[]>;
  ssoInfo: Loaded<LoyaltySsoInfoModel>;
  adLoading: boolean;
  ads: AdModel[];
  adError?: string;
}

/** Parts of the programme that load independently. */
export type LoyaltyPart = 'catalogPoints' | 'instantWin' | 'ssoInfo';

export const loyaltiesInitialState: LoyaltiesState = {
  status: LoyaltiesStatuses.unknown,
  catalogPoints: { load: false },
  instantWin: { data: [], load: false },
  ssoInfo: { load: false },
  adLoading: false,
  ads: [],
};

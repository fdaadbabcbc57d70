import { LoyaltiesStatuses, type LoyaltiesStatus } from './models/loyaltiesStatuses';

export interface LoyaltiesState {
  status: LoyaltiesStatus;
  catalogPoints: { load: boolean };
  instantWin: { data: unknown[]; load: boolean };
  ssoInfo: { load: boolean };
  adLoading: boolean;
  ads: unknown[];
}

export const loyaltiesInitialState: LoyaltiesState = {
  status: LoyaltiesStatuses.unknown,
  catalogPoints: { load: false },
  instantWin: { data: [], load: false },
  ssoInfo: { load: false },
  adLoading: false,
  ads: [],
};

import type { AgencyModel } from '@/access/models/agency';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { idle, type LoadState } from '@/core/loadState';
import type { InsuranceChartModel } from '../charts/insuranceChart';
import type { ChartFilters, LusentaChartModel } from '../charts/lusentaChart';
import type { FundsRecord } from '../detail/detailRecord';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import type { DocumentRecord } from '../documents/documentRecord';
import type { InsuranceMovementsModel } from '../movements/insuranceMovements';

/** The policy opened last, loaded piece by piece. It stays when its screen has gone. */
export interface OpenPolicyState {
  /** Which policy all the rest is of. */
  key?: string;
  detail: LoadState<InsuranceDetailModel> & { loadingRefresh?: boolean };
  agency: LoadState<AgencyModel>;
  accidents: LoadState<AccidentModel[]>;
  documents: LoadState<DocumentRecord[]>;
  funds: LoadState<FundsRecord>;
  /** Of its product's quotations. */
  chart: LoadState<InsuranceChartModel>;
  /** The chart of what it is worth itself, which few have. */
  counterValueChart: LoadState<LusentaChartModel> & { filters?: ChartFilters };
  movements: LoadState<InsuranceMovementsModel>;
}

export const noOpenPolicy: OpenPolicyState = {
  detail: { ...idle, loadingRefresh: false },
  agency: idle,
  accidents: { ...idle, data: [] },
  documents: { ...idle, data: [] },
  funds: idle,
  chart: idle,
  counterValueChart: idle,
  movements: idle,
};

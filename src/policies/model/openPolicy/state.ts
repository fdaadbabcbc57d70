import type { AgencyModel } from '@/access/models/agency';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { idle, type LoadState } from '@/core/loadState';
import type { InsuranceChartModel } from '../charts/insuranceChart';
import type { ChartFilters, LusentaChartModel } from '../charts/lusentaChart';
import type { FundsRecord } from '../detail/detailRecord';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import type { DocumentRecord } from '../documents/documentRecord';
import type { InsuranceMovementsModel } from '../movements/insuranceMovements';

/** The policy that was opened last. It stays in the store after its screen is closed. */
export interface OpenPolicyState {
  /** Policy key of all the data below. */
  key?: string;
  detail: LoadState<InsuranceDetailModel> & { loadingRefresh?: boolean };
  agency: LoadState<AgencyModel>;
  accidents: LoadState<AccidentModel[]>;
  documents: LoadState<DocumentRecord[]>;
  funds: LoadState<FundsRecord>;
  /** Quotations of the policy's product. */
  chart: LoadState<InsuranceChartModel>;
  /** Value of the policy itself. Few policies have this chart. */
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

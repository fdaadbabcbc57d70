import type { AgencyModel } from '@/access/models/agency';
import type { AccidentModel } from '@/policies/model/claims/accident';
import type { InsuranceChartModel } from '../charts/insuranceChart';
import type { LusentaChartModel } from '../charts/lusentaChart';
import type { FundsRecord } from '../detail/detailRecord';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import type { DocumentRecord } from '../documents/documentRecord';
import type { InsuranceMovementsModel } from '../movements/insuranceMovements';

/** What was already fetched of one policy. */
export interface CachedInsurance {
  detail?: InsuranceDetailModel;
  chart?: LusentaChartModel;
  documents?: DocumentRecord[];
  funds?: FundsRecord;
  accidents?: AccidentModel[];
  movements?: InsuranceMovementsModel;
}

type ByCode<Value> = Record<string, Value | undefined>;

/** What was already fetched for the policy screens, kept until logout. */
export interface CacheState {
  agencies: ByCode<AgencyModel>;
  /** By product. */
  charts: ByCode<InsuranceChartModel>;
  /** By policy, as the rest is. */
  insurances: ByCode<CachedInsurance>;
  /** The details that tickets were added to. */
  insurance?: ByCode<InsuranceDetailModel>;
}

export const cacheInitialState: CacheState = { agencies: {}, charts: {}, insurances: {} };

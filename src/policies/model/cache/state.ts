import type { AgencyModel } from '@/access/models/agency';
import type { AccidentModel } from '@/policies/model/claims/accident';
import type { InsuranceChartModel } from '../charts/insuranceChart';
import type { LusentaChartModel } from '../charts/lusentaChart';
import type { FundsRecord } from '../detail/detailRecord';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import type { DocumentRecord } from '../documents/documentRecord';
import type { InsuranceMovementsModel } from '../movements/insuranceMovements';

/** Responses that were fetched for one policy. */
export interface CachedInsurance {
  detail?: InsuranceDetailModel;
  chart?: LusentaChartModel;
  documents?: DocumentRecord[];
  funds?: FundsRecord;
  accidents?: AccidentModel[];
  movements?: InsuranceMovementsModel;
}

type ByCode<Value> = Record<string, Value | undefined>;

/** Responses that the policy screens have fetched, kept until logout. */
export interface CacheState {
  agencies: ByCode<AgencyModel>;
  /** Charts by product code. */
  charts: ByCode<InsuranceChartModel>;
  /** Responses by policy key. */
  insurances: ByCode<CachedInsurance>;
  /** Details of policies, with their tickets. Nothing in the app fills it yet. */
  insurance?: ByCode<InsuranceDetailModel>;
}

export const cacheInitialState: CacheState = { agencies: {}, charts: {}, insurances: {} };

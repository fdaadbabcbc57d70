import type { AccidentModel } from '@/claims/models/accident';
import { idle, loading, type LoadState } from '@/core/loadState';
import type { InsuranceCardModel } from './cards/insuranceCard';
import type { InsuranceDetailModel } from './detail/insuranceDetail';

export interface InsurancesState {
  load: boolean;
  list: InsuranceCardModel[];
  loadAccidents: boolean;
  accidents: AccidentModel[];
  quotations: InsuranceCardModel[];
  loadArchive: boolean;
  errorArchive: boolean;
  listArchive: InsuranceCardModel[];
  buttons: LoadState<object>;
  /** The policy on screen, loaded piece by piece. */
  insurance: {
    detail: LoadState<InsuranceDetailModel> & { loadingRefresh?: boolean };
    agency: LoadState<object>;
    accidents: LoadState<AccidentModel[]>;
    documents: LoadState<unknown[]>;
    funds: LoadState<object>;
    chart: LoadState<object>;
    movements: LoadState<object>;
  };
  /** When the customer last saw the notice of a suspension about to expire; kept on the device. */
  lastSeenSuspensionExpiryDate?: string;
  refreshInsurances: {
    refreshInsuranceLoading: boolean;
    refreshInsuranceError: boolean;
    refreshedInsurances?: InsuranceCardModel[];
  };
}

export const insurancesInitialState: InsurancesState = {
  load: true,
  list: [],
  loadAccidents: true,
  accidents: [],
  quotations: [],
  loadArchive: true,
  errorArchive: false,
  listArchive: [],
  buttons: loading,
  insurance: {
    detail: { ...idle, loadingRefresh: false },
    agency: idle,
    accidents: { ...idle, data: [] },
    documents: { ...idle, data: [] },
    funds: idle,
    chart: idle,
    movements: idle,
  },
  refreshInsurances: { refreshInsuranceLoading: false, refreshInsuranceError: false },
};

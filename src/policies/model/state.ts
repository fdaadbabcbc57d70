import type { AccidentModel } from '@/claims/models/accident';
import type { InsuranceCardModel } from '../models/insuranceCard';
import type { InsuranceDetailModel } from '../models/insuranceDetail';

interface Load<Data> {
  loading: boolean;
  error: boolean;
  data?: Data;
}

export interface InsurancesState {
  load: boolean;
  list: InsuranceCardModel[];
  loadAccidents: boolean;
  accidents: AccidentModel[];
  quotations: InsuranceCardModel[];
  loadArchive: boolean;
  errorArchive: boolean;
  listArchive: InsuranceCardModel[];
  buttons: Load<object>;
  /** The policy on screen, loaded piece by piece. */
  insurance: {
    detail: Load<InsuranceDetailModel> & { loadingRefresh?: boolean };
    agency: Load<object>;
    accidents: Load<AccidentModel[]>;
    documents: Load<unknown[]>;
    funds: Load<object>;
    chart: Load<object>;
    movements: Load<object>;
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
  buttons: { loading: true, error: false },
  insurance: {
    detail: { loading: false, error: false, loadingRefresh: false },
    agency: { loading: false, error: false },
    accidents: { loading: false, error: false, data: [] },
    documents: { loading: false, error: false, data: [] },
    funds: { loading: false, error: false },
    chart: { loading: false, error: false },
    movements: { loading: false, error: false },
  },
  refreshInsurances: { refreshInsuranceLoading: false, refreshInsuranceError: false },
};

import type { AccidentModel } from '@/policies/model/claims/accident';
import type { AccidentDetailModel } from '@/policies/model/claims/accidentDetail';
import { loading, type LoadState } from '@/core/loadState';
import type { InsuranceButtonModel } from './cards/insuranceButton';
import type { InsuranceCardModel } from './cards/insuranceCard';
import { noOpenPolicy, type OpenPolicyState } from './openPolicy/state';
import type { AdditionalInfoModel, PressedButton } from './additionalInfo/additionalInfo';
import { type AttemptsState, noAttempts } from './renewal/attempts/state';

interface RefreshState {
  refreshInsuranceLoading: boolean;
  refreshInsuranceError: boolean;
  refreshedInsurances?: InsuranceCardModel[];
}

export interface InsurancesState {
  /** True while the policies in force or the `additionalInfo` of a pressed button are loading. */
  load: boolean;
  /** True while the policies in force are loading. */
  loadList: boolean;
  errorList: boolean;
  list: InsuranceCardModel[];
  /** Buttons by policy key, for policies in force only. */
  buttons: LoadState<Record<string, InsuranceButtonModel>>;
  loadArchive: boolean;
  errorArchive: boolean;
  listArchive: InsuranceCardModel[];
  /** Policies that the customer hasn't bought yet. */
  quotations: InsuranceCardModel[];
  loadQuotations?: boolean;
  refreshInsurances: RefreshState;

  insurance: OpenPolicyState;
  additionalInfo?: AdditionalInfoModel;
  /** The button that was pressed last. Opening a policy clears it. */
  pressed?: PressedButton;
  /** When the customer last saw the reminder of a suspension that ends soon. Kept on the device. */
  lastSeenSuspensionExpiryDate?: string;
  /** Payments and price requests that may have to be continued. Kept on the device. */
  attempts: AttemptsState;

  /** Claims on all policies. */
  accidents: AccidentModel[];
  loadAccidents: boolean;
  errorAccidents?: boolean;
  accidentDetail?: AccidentDetailModel;
}

export const insurancesInitialState: InsurancesState = {
  load: true,
  loadList: true,
  errorList: false,
  list: [],
  buttons: loading,
  loadArchive: true,
  errorArchive: false,
  listArchive: [],
  quotations: [],
  refreshInsurances: { refreshInsuranceLoading: false, refreshInsuranceError: false },
  insurance: noOpenPolicy,
  attempts: noAttempts,
  accidents: [],
  loadAccidents: true,
};

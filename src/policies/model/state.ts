import type { AccidentModel } from '@/policies/model/claims/accident';
import type { AccidentDetailModel } from '@/policies/model/claims/accidentDetail';
import { loading, type LoadState } from '@/core/loadState';
import type { InsuranceButtonModel } from './cards/insuranceButton';
import type { InsuranceCardModel } from './cards/insuranceCard';
import { noOpenPolicy, type OpenPolicyState } from './openPolicy/state';
import type { AdditionalInfoModel, PressedButton } from './additionalInfo/additionalInfo';

interface RefreshState {
  refreshInsuranceLoading: boolean;
  refreshInsuranceError: boolean;
  refreshedInsurances?: InsuranceCardModel[];
}

export interface InsurancesState {
  /** The policies in force, or the record of a pressed button, are on their way. */
  load: boolean;
  /** The policies in force alone. */
  loadList: boolean;
  errorList: boolean;
  list: InsuranceCardModel[];
  /** By the key of the policy in force. */
  buttons: LoadState<Record<string, InsuranceButtonModel>>;
  loadArchive: boolean;
  errorArchive: boolean;
  listArchive: InsuranceCardModel[];
  /** The policies that wait to be bought. */
  quotations: InsuranceCardModel[];
  loadQuotations?: boolean;
  refreshInsurances: RefreshState;

  insurance: OpenPolicyState;
  additionalInfo?: AdditionalInfoModel;
  /** The button that was pressed last, until a policy is opened. */
  pressed?: PressedButton;
  /** When the customer last saw the notice of a suspension about to expire; kept on the device. */
  lastSeenSuspensionExpiryDate?: string;

  /** Of all policies. */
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
  accidents: [],
  loadAccidents: true,
};

import type { Amount } from '@/core/formatters/readAmounts';
import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { ImageKey } from '@/ui/images';
import type { InsuranceGuaranteeModel } from '../guarantees/insuranceGuarantee';
import type { IorpDetailExtensionModel } from '../pension/iorpDetailExtension';
import type { BlackBoxType } from '../vocabulary/blackBoxType';
import type { Sector } from '../vocabulary/sectors';
import type { DetailRecord, FundsRecord, GoodRecord } from './detailRecord';
import { readDetail } from './readDetail';

export interface LabelledValue {
  label: string;
  value: string;
}

/**
 * A row at the top of a policy's page. `unique` rows take the full width, `loading` rows wait for the
 * policy's button.
 */
export interface HeaderRow {
  label: string;
  value?: string;
  values?: string[];
  unique?: boolean;
  loading?: boolean;
}

/** A policy with all the data that its screens show. */
export interface InsuranceDetailModel {
  raw: DetailRecord;
  key: string;
  isActive: boolean;
  number: string;
  AIANumber?: string;
  name?: string;
  productName?: string;
  productCode?: string;
  productLumoCode?: string;
  labelWebType: string;
  type: InsuranceTypes;
  sector?: Sector;
  icon: ImageKey;
  subAgency?: string;

  /** Dates in the backend's format, except `formattedExpiredDate`. */
  creationDate?: string;
  validityDate: string;
  expiredDate?: string;
  formattedExpiredDate: string;
  suspensionDate?: string;

  /** True if telemedicine is among the customer's services. */
  hasMedicine: boolean;
  hasTowTruck: boolean;
  hasBooking: boolean;
  hasHomeBooking: boolean;
  insuranceCash: boolean;
  extraRecovery: boolean;
  recovery: boolean;
  hasMedvolaProduct: boolean;
  hasMedvolaGuarantees: boolean;
  isCuralisProduct: boolean;
  insuranceCuralis: boolean;
  linesCuralis?: string[];
  isInsured: boolean;
  /** A life policy on which the customer is insured, but isn't the policyholder: they can't change it. */
  isArdeno: boolean;
  isPrevinet: boolean;
  glasses: boolean;
  kasko: boolean;
  homeNewFlowEnabled: boolean;

  additionalInfo?: Record<string, string | undefined>;
  lastUpdateContract?: string;
  linkTypePassRe?: string;

  insureds?: string[];
  familyData?: string[];
  address?: string;
  addresses: string[];
  /** Same order as `models`. */
  plates?: string[];
  models?: string[];
  numberOfPlates?: number;
  vehicleTypeCode?: string;
  blackBox?: BlackBoxType;
  assetsList: GoodRecord[];
  guarantees: { plate: string; values: InsuranceGuaranteeModel[] }[];
  buttonsOD?: { openAccident?: string; consultAccident?: string };

  annualPrize: Amount;
  annualTax?: Amount;
  prizeLabel?: string;
  taxLabel?: string;
  titlePrize: string;
  fraction?: string;
  valuesSaves?: LabelledValue[];
  pendingPaymentsInfo: LabelledValue[];
  headerList: HeaderRow[];
  cardList: LabelledValue[];
  registry: DetailRecord['Anagrafica'];
  funds?: FundsRecord;

  /** Pension product. Missing for other policies. */
  iorpProduct?: string;
  branchCode?: string;
  iorpExtension?: IorpDetailExtensionModel;
}

export class InsuranceDetailModel {
  constructor(record: DetailRecord, isActive = true, key: string, hasMedicine = false) {
    Object.assign(this, readDetail(record), { isActive, key, hasMedicine });
  }
}

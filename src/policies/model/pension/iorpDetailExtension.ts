import type { FundsRecord } from '../detail/detailRecord';
import type { PensionRecord } from './pensionRecord';

export interface IorpFund {
  code: string;
  title: string;
  percentage?: string;
}

export interface SupplementaryPension {
  payedPremiums: { expiringDate: string; amountGross?: string }[];
  adhesionType?: string;
  amountAccrued?: string;
  amountGross?: string;
  amountOfAdvances30?: string;
  amountOfAdvances75?: string;
  amountYearlyPremium?: string;
  designatedHeirs?: string;
  designatedNote?: string;
  designatedNoteValued?: string;
  pensionFundStartingDate?: string;
  programmedInvestmentProfileLabel: string;
  programmedInvestmentProfileValue?: string;
  registryStatus?: string;
  supplementaryCoverage?: string;
  supplementaryPensionStartingDate?: string;
  supplementaryType?: string;
}

/** What a pension policy adds to its detail; an employee's savings have tickets alone. */
export interface IorpDetailExtensionModel {
  funds?: IorpFund[];
  supplementaryPension?: SupplementaryPension;
  /** How many times the questionnaire alert has been shown. */
  questionnaireAlertCounter?: string;
  questionnaireLastEditDate?: string;
  questionnaireVisibility?: boolean;
  /** They arrive after the detail. */
  tickets?: unknown[];
}

interface PensionParts {
  iorpProduct: string;
  funds?: FundsRecord;
  supplementaryPensionSchema?: PensionRecord;
  additionalInfo?: Record<string, string | undefined>;
  validityDate?: string;
}

export class IorpDetailExtensionModel {
  constructor(parts: PensionParts) {
    throw new Error(`${Object.keys(parts)} can't be read yet`);
  }
}

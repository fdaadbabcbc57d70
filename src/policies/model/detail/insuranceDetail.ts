import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';

/** What a pension policy adds to its detail. */
export interface IorpDetailExtensionModel {
  /** How many times the questionnaire alert has been shown. */
  questionnaireAlertCounter?: string;
  questionnaireLastEditDate?: string;
}

/** The policy on screen. */
export interface InsuranceDetailModel {
  type: InsuranceTypes;
  number: string;
  validityDate: string;
  hasTowTruck: boolean;
  hasBooking: boolean;
  hasHomeBooking: boolean;
  /** The pension product; absent for other policies. */
  iorpProduct?: string;
  iorpExtension?: IorpDetailExtensionModel;
}

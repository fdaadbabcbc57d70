import type { InsuranceTypes } from './insuranceTypes';

/** A policy in lists. */
export interface InsuranceCardModel {
  type: InsuranceTypes;
  isActive: boolean;
}

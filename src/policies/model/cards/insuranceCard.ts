import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';

/** A policy in lists. */
export interface InsuranceCardModel {
  type: InsuranceTypes;
  isActive: boolean;
}

import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import type { RequestRenew } from '../vocabulary/requestRenew';

/** Data that decides which buttons a policy has. */
export interface PolicyContext extends InsuranceDetailModel {
  /** Missing if the policy has no action button, which isn't the same as `none`. */
  renew?: RequestRenew;
  /** True if the policy belongs to the agency of the head office, as those of the companies' employees do. */
  isEmployeeAgency: boolean;
}

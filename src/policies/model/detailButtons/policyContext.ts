import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import type { RequestRenew } from '../vocabulary/requestRenew';

/** All that decides what can be done with a policy. */
export interface PolicyContext extends InsuranceDetailModel {
  /** Absent for a policy without a button, which isn't the same as `none`. */
  renew?: RequestRenew;
  /** Whether the policy is with the companies' own direction, as those of their employees are. */
  isEmployeeAgency: boolean;
}

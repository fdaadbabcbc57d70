import type { UserModel } from '@/access/models/user';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';

/**
 * People the customer may book for. Customers who are only insured by the policy can book for themselves
 * only.
 */
export const getPossibleInsureds = (
  user: Pick<UserModel, 'name'> | undefined,
  { isInsured, insureds = [] }: Pick<InsuranceDetailModel, 'isInsured' | 'insureds'>,
) => {
  if (!user) return [];
  return isInsured ? [user.name] : insureds;
};

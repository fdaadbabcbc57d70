import type { UserModel } from '@/access/models/user';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';

/** For whom a customer may book: whoever is only insured himself books for nobody else. */
export const getPossibleInsureds = (
  user: Pick<UserModel, 'name'> | undefined,
  { isInsured, insureds = [] }: Pick<InsuranceDetailModel, 'isInsured' | 'insureds'>,
) => {
  if (!user) return [];
  return isInsured ? [user.name] : insureds;
};

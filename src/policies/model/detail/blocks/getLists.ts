import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { getFamilyInfo } from './family';
import { getHomeInfo } from './home';
import { getAutoInfo } from './motor';
import { getOtherInfo } from './other';
import type { Block, Policy } from './rows';
import { getSavesInfo } from './savings';
import { getTravelInfo } from './travel';

const blocks: Record<InsuranceTypes, (policy: Policy) => Block> = {
  [InsuranceTypes.auto]: getAutoInfo,
  [InsuranceTypes.travel]: getTravelInfo,
  [InsuranceTypes.home]: getHomeInfo,
  [InsuranceTypes.saves]: getSavesInfo,
  [InsuranceTypes.saveLife]: getSavesInfo,
  [InsuranceTypes.family]: getFamilyInfo,
  [InsuranceTypes.business]: getFamilyInfo,
  [InsuranceTypes.other]: getOtherInfo,
};

/** Header and card at the top of a policy's page. */
export const getLists = (policy: Policy) => blocks[policy.type](policy);

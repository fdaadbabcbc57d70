import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';

const onTheRoad: InsuranceTypes[] = [InsuranceTypes.auto, InsuranceTypes.travel];

/** Begins a claim on this policy: page by page on a home or a known car, in free words on all else. */
export const navigateToClaim = ({ type, plate, id, insuranceNumber = '' }: InsuranceCardModel) => {
  const policy = { type, insuranceNumber, insuranceId: id };
  if (type === InsuranceTypes.home) navigateTo(Screens.openAccidentDetail, { ...policy, popToTop: true });
  else if (plate && onTheRoad.includes(type)) navigateTo(Screens.openAccidentDetail, policy);
  else navigateTo(Screens.openAccidentOtherDataInput, policy);
};

import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';

const vehicleTypes: InsuranceTypes[] = [InsuranceTypes.auto, InsuranceTypes.travel];

/**
 * Opens the step-by-step form for homes and for vehicles with a known plate, the free-text form for all other
 * policies.
 */
export const navigateToClaim = ({ type, plate, id, insuranceNumber = '' }: InsuranceCardModel) => {
  const policy = { type, insuranceNumber, insuranceId: id };
  if (type === InsuranceTypes.home) navigateTo(Screens.openAccidentDetail, { ...policy, popToTop: true });
  else if (plate && vehicleTypes.includes(type)) navigateTo(Screens.openAccidentDetail, policy);
  else navigateTo(Screens.openAccidentOtherDataInput, policy);
};

import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { readChoices } from '../form/values';
import {
  DAMAGE,
  getInsuranceCausals,
  getInsuranceGuarantees,
  OTHER,
} from '../guarantees/getInsuranceGuarantees';
import type { HomeField, HomeValues, Translate } from './homeUpdate';
import { updateHomeFireCoveragesLabels } from './options';

/** Fields for the additional guarantees. */
export const getGuaranteeFields = (
  { guarantees, causals }: HomeValues,
  policy: InsuranceDetailModel,
  t: Translate,
): HomeField[] => {
  const isDamageChosen = readChoices(guarantees).includes(DAMAGE);

  return [
    {
      fieldType: 'picker',
      id: 'guarantees',
      title: t('wft.update_insurance_home_guarantees_title'),
      options: getInsuranceGuarantees(policy, 'missing'),
      isMulti: true,
      isRequired: true,
    },
    {
      fieldType: 'picker',
      id: 'fireGuaranteeDetail',
      title: t('wft.update_insurance_home_fireGuaranteeDetail_title'),
      options: updateHomeFireCoveragesLabels,
      isRequired: true,
      isHidden: !isDamageChosen,
    },
    {
      fieldType: 'picker',
      id: 'causals',
      title: t('wft.update_insurance_home_causals_title'),
      options: [...getInsuranceCausals(policy), OTHER],
      isMulti: true,
      isRequired: true,
      isHidden: !isDamageChosen,
    },
    {
      fieldType: 'inputField',
      id: 'otherCausalDetail',
      placeholder: t('wft.update_insurance_home_otherCausalDetail_title'),
      multiline: true,
      isRequired: true,
      isHidden: !readChoices(causals).includes(OTHER),
    },
  ];
};

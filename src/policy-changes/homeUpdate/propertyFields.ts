import type { FieldInputType } from '../form/fields';
import { isTicked } from '../form/values';
import { OTHER } from '../guarantees/getInsuranceGuarantees';
import type { HomeField, HomeId, HomeValues, Translate } from './homeUpdate';
import {
  updateHomeCoOwnerTypesLabels,
  updateHomeLegalTutelageValuesLabels,
  updateHomePropertyTypesLabels,
  updateHomeRCAValuesLabels,
} from './options';

const createInput = (id: HomeId, title: string, type?: FieldInputType, placeholder?: string): HomeField => ({
  fieldType: 'inputField',
  id,
  title,
  type,
  placeholder,
  isRequired: true,
});

const choose = (id: HomeId, title: string, options: readonly string[]): HomeField => ({
  fieldType: 'picker',
  id,
  title,
  options,
  isRequired: true,
});

const getOwners = ({ isCoOwned, coOwnerType }: HomeValues, t: Translate): HomeField[] => [
  { fieldType: 'checkbox', id: 'isCoOwned', description: t('wft.update_insurance_home_isCoOwned_title') },
  {
    ...choose('coOwnerType', t('wft.update_insurance_home_coOwnerType_title'), updateHomeCoOwnerTypesLabels),
    isHidden: !isTicked(isCoOwned),
  },
  {
    fieldType: 'inputField',
    id: 'otherCoOwnerTypeDetail',
    placeholder: t('wft.update_insurance_home_otherCoOwnerType_title'),
    multiline: true,
    isRequired: true,
    isHidden: !isTicked(isCoOwned) || coOwnerType !== OTHER,
  },
];

const getAmounts = (t: Translate): HomeField[] => {
  const createAmountInput = (
    id:
      | 'commercialValue'
      | 'totalContentValue'
      | 'theftContentValue'
      | 'cristalContentValue'
      | 'guaranteeContentValue',
  ) =>
    createInput(
      id,
      t(`wft.update_insurance_home_${id}_title`),
      'PRICE',
      t(`wft.update_insurance_home_${id}_placeholder`),
    );

  return [
    createAmountInput('commercialValue'),
    createInput('reconstructionValue', t('wft.update_insurance_home_reconstructionValue_title'), 'PRICE'),
    { fieldType: 'label', title: t('wft.update_insurance_home_reconstructionValue_info_label') },
    createAmountInput('totalContentValue'),
    createAmountInput('theftContentValue'),
    createAmountInput('cristalContentValue'),
    createAmountInput('guaranteeContentValue'),
  ];
};

/** Fields for the new home and its insured amounts. */
export const getPropertyFields = (values: HomeValues, t: Translate): HomeField[] => [
  createInput('address', t('wft.update_insurance_home_address_title')),
  createInput('city', t('wft.update_insurance_home_city_title')),
  createInput('cap', t('wft.update_insurance_home_cap_title'), 'CAP'),
  createInput('builtDate', t('wft.update_insurance_home_buildDate_title'), 'NUMBER'),
  createInput('mq', t('wft.update_insurance_home_mq_title'), 'NUMBER'),
  createInput('locationPlan', t('wft.update_insurance_home_locationPlan_title')),
  choose('propertyType', t('wft.update_insurance_home_propertyType_title'), updateHomePropertyTypesLabels),
  ...getOwners(values, t),
  ...getAmounts(t),
  {
    fieldType: 'box',
    title: t('wft.update_insurance_home_info_box_title'),
    description: t('wft.update_insurance_home_info_box_description'),
  },
  choose(
    'rcCoverageMaximal',
    t('wft.update_insurance_home_rcCoverageMaximal_title'),
    updateHomeRCAValuesLabels,
  ),
  choose(
    'legalTutelageCoverageMaximal',
    t('wft.update_insurance_home_legalTutelageCoverageMaximal_title'),
    updateHomeLegalTutelageValuesLabels,
  ),
  {
    fieldType: 'checkbox',
    id: 'isChangeLocationWithGuaranteesToo',
    description: t('wft.update_insurance_is_change_vehicle_with_guarantees_too'),
  },
];

import type { Localization } from '@/core/texts/localizationContext';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { FieldDescriptor } from '../form/fields';
import { messageField } from '../form/messageField';
import type { FormValueMap } from '../form/values';
import { getInsuranceGuarantees } from '../guarantees/getInsuranceGuarantees';
import {
  type Field,
  guaranteesOperationsLabels,
  type Place,
  readUpdate,
  updateTypesLabels,
} from './carUpdate';

type Fields = FieldDescriptor<Field, Place>[];

/** Fields that are only shown when the vehicle changes. */
const getVehicleFields = (values: FormValueMap<Field>, t: Localization['t']): Fields => {
  const { isVehicleChange, isOwnerAnother } = readUpdate(values);
  const ofVehicle = { isHidden: !isVehicleChange, isRequired: true };
  const ofOwner = { isHidden: !isVehicleChange || !isOwnerAnother, isRequired: true };
  const text = <Id extends Field>(id: Id) => ({ fieldType: 'inputField' as const, id, value: values[id] });

  return [
    { ...text('model'), ...ofVehicle, title: t('wft.update_insurance_model_title') },
    { ...text('outfitting'), ...ofVehicle, title: t('wft.update_insurance_outfitting_title') },
    { ...text('value'), ...ofVehicle, title: t('wft.update_insurance_value_title'), type: 'PRICE' },
    {
      fieldType: 'checkbox',
      id: 'isOwnerDifferentThanInsured',
      description: t('wft.update_insurance_is_owner_different_than_insured_title'),
      isHidden: !isVehicleChange,
    },
    { ...text('ownerName'), ...ofOwner, title: t('wft.update_insurance_owner_name_title') },
    { ...text('ownerSurname'), ...ofOwner, title: t('wft.update_insurance_owner_surname_title') },
    {
      ...text('ownerFiscalCode'),
      ...ofOwner,
      title: t('wft.update_insurance_owner_fiscal_code_title'),
      type: 'FISCAL_CODE_OR_VAR',
    },
    {
      fieldType: 'uploadAttachments',
      id: 'ownerDrivingLicenseAttachments',
      title: t('wft.update_insurance_owner_driver_license_attachment_title'),
      ...ofOwner,
    },
    {
      fieldType: 'uploadAttachments',
      id: 'insuredDrivingLicenseAttachments',
      title: t('wft.update_insurance_insured_driver_license_attachment_title'),
      ...ofVehicle,
    },
    { fieldType: 'calendar', id: 'coverageStartingDay', ...ofVehicle },
    {
      fieldType: 'dateTimePicker',
      id: 'coverageStartingTime',
      day: values.coverageStartingDay,
      ...ofVehicle,
    },
    {
      fieldType: 'checkbox',
      id: 'isChangeVehicleWithGuaranteesToo',
      description: t('wft.update_insurance_is_change_vehicle_with_guarantees_too'),
      isHidden: !isVehicleChange,
    },
  ];
};

const getGuaranteeFields = (
  values: FormValueMap<Field>,
  policy: InsuranceDetailModel,
  t: Localization['t'],
): Fields => {
  const { changesGuarantees, isRemoval } = readUpdate(values);
  const { guaranteeOperation } = values;

  return [
    {
      fieldType: 'picker',
      id: 'guaranteeOperation',
      title: t('wft.update_insurance_update_guarantees_type_title'),
      options: guaranteesOperationsLabels,
      value: guaranteeOperation,
      isRequired: true,
      isHidden: !changesGuarantees,
    },
    {
      fieldType: 'label',
      title: t('wft.update_insurance_remove_guarantees_info_label'),
      isHidden: !changesGuarantees || !isRemoval,
    },
    {
      fieldType: 'picker',
      id: 'selectedGuarantees',
      title: t('wft.update_insurance_selected_guarantees_title'),
      options: getInsuranceGuarantees(policy, isRemoval ? 'available' : 'missing'),
      isMulti: true,
      isRequired: true,
      isHidden: !changesGuarantees || !guaranteeOperation,
    },
  ];
};

export const getFields = (
  values: FormValueMap<Field>,
  policy: InsuranceDetailModel,
  t: Localization['t'],
): Fields => [
  {
    fieldType: 'picker',
    id: 'type',
    title: t('wft.update_insurance_type_input_title'),
    options: updateTypesLabels,
    isRequired: true,
  },
  {
    fieldType: 'label',
    title: t('wft.update_insurance_update_guarantees_info_label'),
    isHidden: !values.type || readUpdate(values).isVehicleChange,
  },
  ...getVehicleFields(values, t),
  ...getGuaranteeFields(values, policy, t),
  messageField(t('wft.change_payee_message_input_title')),
  {
    fieldType: 'uploadAttachments',
    id: 'genericAttachments',
    title: t('wft.update_insurance_generic_attachments_title'),
    isRequired: true,
    isHidden: !readUpdate(values).needsPhotos,
  },
];

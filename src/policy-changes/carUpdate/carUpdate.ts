import { isPastTime } from '../form/getMinimumTime';
import type { ChangeRules } from '../form/useChangeForm';
import { type FormValueMap, isTicked, readChoices } from '../form/values';

export type Field =
  | 'type'
  | 'model'
  | 'outfitting'
  | 'value'
  | 'isOwnerDifferentThanInsured'
  | 'ownerName'
  | 'ownerSurname'
  | 'ownerFiscalCode'
  | 'coverageStartingDay'
  | 'coverageStartingTime'
  | 'isChangeVehicleWithGuaranteesToo'
  | 'guaranteeOperation'
  | 'selectedGuarantees'
  | 'message';

export type Place =
  'ownerDrivingLicenseAttachments' | 'insuredDrivingLicenseAttachments' | 'genericAttachments';

type Values = FormValueMap<Field>;

export const updateTypesLabels = ['Cambio veicolo', 'Modifica garanzie'];
export const guaranteesOperationsLabels = ['Aggiungi garanzie', 'Elimina garanzie'];

/** Guarantees that can be added without photos of the car. */
const withoutPhotos = ['Infortuni', 'Garanzia Assistenza', 'Tutela legale', 'Altro'];

/** Derives from the values which parts of the form apply. */
export const readUpdate = (values: Values) => {
  const isVehicleChange = values.type === updateTypesLabels[0];
  const isRemoval = values.guaranteeOperation === guaranteesOperationsLabels[1];
  const guarantees = readChoices(values.selectedGuarantees);
  return {
    isVehicleChange,
    isOwnerAnother: isTicked(values.isOwnerDifferentThanInsured),
    changesGuarantees: isVehicleChange
      ? isTicked(values.isChangeVehicleWithGuaranteesToo)
      : Boolean(values.type),
    isRemoval,
    guarantees,
    needsPhotos: !isRemoval && guarantees.some((label) => !withoutPhotos.includes(label)),
  };
};

const initial: Values = { coverageStartingTime: '00:00' };

/** Clears a time that has passed. The default, midnight, stays valid today as well. */
const clearPastTime = (values: Values): Values => {
  const { coverageStartingDay: day, coverageStartingTime: time = '' } = values;
  return time !== initial.coverageStartingTime && isPastTime(time, day)
    ? { ...values, coverageStartingTime: '' }
    : values;
};

const withoutGuarantees = (values: Values): Values => ({
  ...values,
  guaranteeOperation: '',
  selectedGuarantees: '',
});

export const updateRules: ChangeRules<Field, Place> = {
  initial,
  deriveValues: {
    type: (next, before) => {
      if (next.type === before.type) return next;
      return readUpdate(next).isVehicleChange
        ? withoutGuarantees(next)
        : { ...initial, type: next.type, message: next.message };
    },
    coverageStartingDay: clearPastTime,
    guaranteeOperation: (next) => ({ ...next, selectedGuarantees: '' }),
    isChangeVehicleWithGuaranteesToo: (next) =>
      readUpdate(next).changesGuarantees ? next : withoutGuarantees(next),
  },
  filesToRemove: {
    type: (next, before) => {
      if (next.type === before.type) return [];
      return readUpdate(next).isVehicleChange
        ? ['genericAttachments']
        : ['ownerDrivingLicenseAttachments', 'insuredDrivingLicenseAttachments', 'genericAttachments'];
    },
    isOwnerDifferentThanInsured: (next) =>
      readUpdate(next).isOwnerAnother ? [] : ['ownerDrivingLicenseAttachments'],
    isChangeVehicleWithGuaranteesToo: (next) =>
      readUpdate(next).changesGuarantees ? [] : ['genericAttachments'],
  },
};

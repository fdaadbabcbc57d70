import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { CounterpartDriverCodeIndicators, DriverCodeIndicators } from '@/claims/open/models/choices';

type IsRequired = (name: string) => never;

/** `person` is only set if the customer entered another driver than the choices name. */
export const readDriver = ({ driverData }: ClaimDraft, isRequired: IsRequired) => {
  if (!driverData) throw new Error('Driver data should be set. Received undefined.');
  const { code, personalData } = driverData;
  if (!code) throw new Error(`${code} is not supported`);
  const isNamed = code === DriverCodeIndicators.otherPerson;
  return { code, person: isNamed ? (personalData ?? isRequired('driverData.personalData')) : undefined };
};

/** `person` is only set if the customer entered the other car's driver. */
export const readCounterpart = ({ counterpartData }: ClaimDraft, isRequired: IsRequired) => {
  if (!counterpartData) throw new Error('Error: counterpartData is required. Undefined instead');
  const { code, vehiclePlate, personalData } = counterpartData;
  if (!code) throw new Error('Error: counterpartData.code is required. Undefined instead');
  const isNamed = code === CounterpartDriverCodeIndicators.otherPerson;
  return {
    code,
    plate: vehiclePlate?.toUpperCase() || isRequired('vehiclePlate'),
    person: isNamed ? (personalData ?? isRequired('PersonalData')) : undefined,
  };
};

import { AccidentType } from '@/core/kinds/accidentType';
import { isValidPhoneNumber } from '@/core/validators/contacts';
import { isValidLicensePlate } from '@/core/validators/fields';
import { SignatureIndicator } from './choices';
import type { ClaimDraft } from './claimDraft';
import { isAbroad, type Place } from './place';

const isPlaceInItalySet = ({ address, city, provinceCode, nationCode }: Place = {}) =>
  Boolean(address && city && provinceCode && nationCode);

/** An accident abroad needs no address. */
export const isAccidentDataUncompleted = ({ accidentData: { date, place } = {} }: ClaimDraft) =>
  !date || !(isAbroad(place) || isPlaceInItalySet(place));

const PLATE_LENGTH = 7;

/** Checks the first page of a claim with two vehicles. */
export const isAccidentAndDriversDataSet = ({ accidentData, driverData, counterpartData }: ClaimDraft) => {
  const plate = counterpartData?.vehiclePlate ?? '';
  return (
    Boolean(accidentData?.date && driverData?.code && counterpartData?.code) &&
    isPlaceInItalySet(accidentData?.place) &&
    plate.length === PLATE_LENGTH &&
    isValidLicensePlate(plate)
  );
};

/** Employees must attach the report that both drivers have signed. */
export const isReportRequired = (isEmployee: boolean, { accidentType, agreementData }: ClaimDraft) =>
  isEmployee &&
  accidentType === AccidentType.meAndCounterpart &&
  agreementData?.signature === SignatureIndicator.c;

export const isHomeAccidentDataUncompleted = (isPlaceRequired: boolean, { accidentData }: ClaimDraft) => {
  const { date, place, phoneNumber = '' } = accidentData ?? {};
  return !date || (isPlaceRequired && !isPlaceInItalySet(place)) || !isValidPhoneNumber(phoneNumber);
};

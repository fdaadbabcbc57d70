import { isValidPhoneNumber } from '@/core/validators/contacts';
import type { ClaimPageProps } from '../host/claimPageProps';
import { isAccidentDataUncompleted } from '../models/completeness';
import { OpenAccidentsPages } from '../models/pages';
import { isAbroad } from '../models/place';
import { AccidentDataForm } from './AccidentDataForm';
import { PlaceFields } from './PlaceFields';

/** The event of a claim on the customer's own car. One abroad is told in free words. */
export const KaskoAccidentDataInputPage = ({
  openAccident,
  upload,
  goToNextPage,
  goToPrevPage,
}: ClaimPageProps) => {
  const { place, phoneNumber = '' } = openAccident.accidentData ?? {};
  const happenedAbroad = isAbroad(place);
  const isWhole = !isAccidentDataUncompleted(openAccident) && isValidPhoneNumber(phoneNumber);
  const goToFreeWords = () => goToNextPage(OpenAccidentsPages.carOtherAccidentDataInput);
  const goToCarShops = () => goToNextPage(OpenAccidentsPages.chooseCartoolType);

  return (
    <AccidentDataForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: happenedAbroad ? goToFreeWords : goToCarShops,
        nextDisabled: !happenedAbroad && !isWhole,
      }}
      openAccident={openAccident}
      place={<PlaceFields onAbroad={goToFreeWords} openAccident={openAccident} />}
      upload={upload}
    />
  );
};

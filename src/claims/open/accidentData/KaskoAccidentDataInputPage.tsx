import { isValidPhoneNumber } from '@/core/validators/contacts';
import type { ClaimPageProps } from '../host/claimPageProps';
import { isAccidentDataUncompleted } from '../models/completeness';
import { OpenAccidentsPages } from '../models/pages';
import { isAbroad } from '../models/place';
import { AccidentDataForm } from './AccidentDataForm';
import { PlaceFields } from './PlaceFields';

/** Accident data for the kasko cover. An accident abroad continues on the page for free text. */
export const KaskoAccidentDataInputPage = ({
  openAccident,
  upload,
  goToNextPage,
  goToPrevPage,
}: ClaimPageProps) => {
  const { place, phoneNumber = '' } = openAccident.accidentData ?? {};
  const happenedAbroad = isAbroad(place);
  const isComplete = !isAccidentDataUncompleted(openAccident) && isValidPhoneNumber(phoneNumber);
  const goToFreeText = () => goToNextPage(OpenAccidentsPages.carOtherAccidentDataInput);
  const goToCarShops = () => goToNextPage(OpenAccidentsPages.chooseCartoolType);

  return (
    <AccidentDataForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: happenedAbroad ? goToFreeText : goToCarShops,
        nextDisabled: !happenedAbroad && !isComplete,
      }}
      openAccident={openAccident}
      place={<PlaceFields onAbroad={goToFreeText} openAccident={openAccident} />}
      upload={upload}
    />
  );
};

import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { ClaimPageProps } from '../host/claimPageProps';
import { isHomeAccidentDataUncompleted } from '../models/completeness';
import { HomeDamages } from '../models/kinds';
import { AccidentDataForm } from './AccidentDataForm';
import { PlaceFields } from './PlaceFields';

/** The event of a claim on a home. Only damaged things may lie elsewhere than the home itself. */
export const HomeAccidentDataInputPage = ({ openAccident, upload, goToPrevPage }: ClaimPageProps) => {
  const isPlaceAsked = openAccident.homeDamage === HomeDamages.things;

  return (
    <AccidentDataForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () => navigateTo(Screens.openAccidentSummary),
        nextDisabled: isHomeAccidentDataUncompleted(isPlaceAsked, openAccident),
      }}
      openAccident={openAccident}
      place={isPlaceAsked && <PlaceFields isInItaly openAccident={openAccident} />}
      upload={upload}
    />
  );
};

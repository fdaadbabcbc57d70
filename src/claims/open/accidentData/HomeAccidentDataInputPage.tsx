import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { ClaimPageProps } from '../host/claimPageProps';
import { isHomeAccidentDataUncompleted } from '../models/completeness';
import { HomeDamages } from '../models/kinds';
import { AccidentDataForm } from './AccidentDataForm';
import { PlaceFields } from './PlaceFields';

/** The place is only asked for damaged things: all other damage happened at the insured home. */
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

import { AccidentType } from '@/core/kinds/accidentType';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { isValidPhoneNumber } from '@/core/validators/contacts';
import { setOpenAccidentTypeAction } from '../actions';
import type { ClaimPageProps } from '../host/claimPageProps';
import { isAccidentDataUncompleted } from '../models/completeness';
import { isAbroad } from '../models/place';
import { AccidentDataForm } from './AccidentDataForm';
import { PlaceDataInput } from './PlaceDataInput';
import { PlaceFields } from './PlaceFields';

/** Free-text claim, for everything that has no form of its own. */
export const OtherAccidentDataInputPage = ({
  openAccident,
  upload,
  goToPrevPage,
  onExitPress,
}: Omit<ClaimPageProps, 'goToNextPage' | 'chooseAccidentType'>) => {
  const dispatch = useAppDispatch();
  const { accidentType, accidentData: { place, phoneNumber } = {} } = openAccident;

  const goOn = () => {
    if (accidentType === undefined) dispatch(setOpenAccidentTypeAction(AccidentType.other));
    navigateTo(Screens.openAccidentSummary);
  };

  return (
    <AccidentDataForm
      footer={{
        onBackPress: isAbroad(place) ? onExitPress : goToPrevPage,
        onNextPress: goOn,
        nextDisabled:
          isAccidentDataUncompleted(openAccident) || Boolean(phoneNumber && !isValidPhoneNumber(phoneNumber)),
      }}
      isPhoneOptional
      openAccident={openAccident}
      place={
        isAbroad(place) ? (
          <PlaceDataInput disabled placeData={place} />
        ) : (
          <PlaceFields openAccident={openAccident} />
        )
      }
      upload={upload}
    />
  );
};

import { useState } from 'react';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { usePlaceSuggestions } from '@/services/places/usePlaceSuggestions';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { FlowForm } from '@/ui/flow/FlowForm';
import { OptionCard } from '@/ui/flow/OptionCard';
import { SummaryCard } from '@/ui/flow/SummaryCard';
import { Images } from '@/ui/images';
import { useTouchGuardOnChange } from '@/ui/press/TouchGuard';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import { colors } from '@/ui/theme';
import { saveBookingFormHealthFacilityInputAction, saveBookingFormTypeInputAction } from '../actions';
import type { BookingPageProps } from '../host/bookingPageProps';
import { BookingPages } from '../models/bookingFlow';
import {
  BookingFormHealthFacilitySearchTypes as searchTypes,
  type HealthFacilitySearchType,
} from '../models/bookingForm';
import { bookingHealthFacilityInputSelectionCardsData } from '../models/choices';
import { getHealthFacilityRows } from '../models/summaryCards';

type HealthFacilityInputStep = 'searchTypeInput' | 'searchbarInput' | 'output';

/** Choice of the facility: from the map, or by the company near an address. */
export const HealthFacilityInputSelectionPage = ({ form, goToNextPage, goToPrevPage }: BookingPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { healthFacilityInfo: facility, healthFacilitySearchType: searchType, isAlreadyBooked } = form;
  const [reached, setStep] = useState<HealthFacilityInputStep>('searchTypeInput');
  // Other pages may remove the facility.
  const step = reached === 'output' && !facility ? 'searchTypeInput' : reached;
  const { text, items, suggest, setSearchText } = usePlaceSuggestions(1);
  useTouchGuardOnChange(step);

  const chooseSearchType = (type: HealthFacilitySearchType) => {
    if (type === searchType) return;
    if (facility) dispatch(saveBookingFormHealthFacilityInputAction());
    dispatch(saveBookingFormTypeInputAction({ key: 'healthFacilitySearchType', value: type }));
  };

  const openMap = () =>
    navigateTo(Screens.bookingHealthFacilitySearcher, { onHealthFacilitySelection: () => setStep('output') });

  const chooseBooked = () => {
    chooseSearchType(searchTypes.manual);
    if (facility) setStep('output');
    else openMap();
  };

  const goOn = () => {
    if (step === 'output') goToNextPage(BookingPages.bookingDetailsDataInput);
    else if (facility) setStep('output');
    else if (searchType === searchTypes.manual) openMap();
    else setStep('searchbarInput');
  };

  const goBack = () => {
    if (step === 'searchTypeInput') return goToPrevPage();
    if (step === 'searchbarInput' && facility) return setStep('output');
    setStep('searchTypeInput');
    setSearchText();
  };

  return (
    <FlowForm
      footer={{
        onBackPress: goBack,
        onNextPress: goOn,
        nextDisabled: step === 'searchTypeInput' ? !searchType : !facility,
      }}
      title={t('booking.booking_health_facility_input_selection_title')}
    >
      {step === 'searchTypeInput' &&
        (isAlreadyBooked ? (
          <SecondaryButton
            onPress={chooseBooked}
            rightIcon={Images.ic_next}
            title={t('booking.booking_health_facility_input_selection_button_title')}
          />
        ) : (
          bookingHealthFacilityInputSelectionCardsData.map(({ id, title, description }) => (
            <OptionCard
              active={id === searchType}
              description={description && t(description)}
              id={id}
              key={id}
              onPress={chooseSearchType}
              title={t(title)}
            />
          ))
        ))}
      {step === 'searchbarInput' && (
        <SearchFieldButton
          data={items}
          itemSelection={({ label }) => {
            setSearchText();
            dispatch(saveBookingFormHealthFacilityInputAction({ address: label }));
            setStep('output');
          }}
          onCancelIconPressedCallback={() => setSearchText()}
          onChangeCallback={suggest}
          placeholder={t('booking.booking_health_facility_input_selection_searchbar_placeholder')}
          value={facility?.address ?? text}
        />
      )}
      {step === 'output' && (
        <SummaryCard
          backgroundColor={colors.white}
          editEnabled
          onEditPress={searchType === searchTypes.automatic ? () => setStep('searchbarInput') : openMap}
          rows={getHealthFacilityRows(facility)}
        />
      )}
    </FlowForm>
  );
};

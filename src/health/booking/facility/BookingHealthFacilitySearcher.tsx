import { StyleSheet, View } from 'react-native';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { closeRoute, navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { MapCalloutType, type ServiceMapItem } from '@/services/map/models/serviceMapItem';
import { ServicesMap } from '@/services/map/view/ServicesMap';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Gradient } from '@/ui/layout/Gradient';
import { CurrentLocation } from '@/ui/permissions/CurrentLocation';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import { SearchBarType } from '@/ui/search/searchProps';
import { colors, getView } from '@/ui/theme';
import { saveBookingFormHealthFacilityInputAction } from '../actions';
import { NoFacilityFound } from './NoFacilityFound';
import { useFacilitySearch } from './useFacilitySearch';

/** Map for choosing a health facility, which is stored in the booking below. */
export const BookingHealthFacilitySearcher = ({
  route: { key, params },
}: RouteProps<'BookingHealthFacilitySearcher'>) => {
  const { t } = useLocalization();
  const styles = getStyles(useFluidLayout().isTabletView);
  const dispatch = useAppDispatch();
  const search = useFacilitySearch();

  const select = ({ serviceCode: code, completeAddress: address, serviceName: name }: ServiceMapItem) => {
    dispatch(saveBookingFormHealthFacilityInputAction({ code, address, name }));
    closeRoute(key);
    params.onHealthFacilitySelection();
  };

  return (
    <Gradient colors={colors.BLUE_GRADIENT} style={styles.screen}>
      <HeaderTitle
        edit
        iconButton={Images.ic_close}
        onEditPress={() => closeRoute(key)}
        text={t('booking.booking_health_facility_searcher_title')}
      />
      <View style={styles.panel}>
        <SearchFieldButton
          data={search.items}
          disabled={search.isSearching}
          itemSelection={search.choose}
          onCancelIconPressedCallback={() => search.suggest('')}
          onChangeCallback={search.suggest}
          placeholder={t('booking.booking_health_facility_input_selection_first_card_title')}
          type={SearchBarType.location}
          value={search.text}
        />
        {search.hasFoundNothing && !search.isSearching && <NoFacilityFound />}
      </View>
      <ServicesMap
        calloutType={MapCalloutType.select}
        load={search.isSearching || search.isLocating}
        onMarkerPress={(service) => navigateTo(Screens.serviceDetail, { service, onSelect: select })}
        onPressUserLocation={search.searchHere}
        renderMapCriteria="always"
        selectedLocation={search.place}
        services={search.facilities}
        type={ServicesGeoLocator.healthFacilities}
        userLocation={search.userLocation}
      />
      <CurrentLocation onFound={search.begin} />
    </Gradient>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingTop, paddingCorner, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    screen: { flex: 1, paddingTop },
    panel: { rowGap: 12, paddingHorizontal: paddingCorner, paddingVertical: spacingNormal },
  });
});

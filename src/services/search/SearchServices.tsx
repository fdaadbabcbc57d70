/*
 * Draws the search screen from the `geolocator` part of the store: the type buttons and the panel
 * stand beside or above the map. The hooks load the filter options, start searches and open an
 * agency that has no marker. Callbacks here only dispatch changes of place; `useAutoSearch` sees
 * the changed state and starts the search that fits it. The result comes back through the same
 * selector and reaches the map as `services`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { showAlert } from '@/platform/window/alert';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Gradient } from '@/ui/layout/Gradient';
import { CurrentLocation } from '@/ui/permissions/CurrentLocation';
import { colors } from '@/ui/theme';
import { createPlaceFilterAction } from '../filters/placeFilter';
import { resetGeolocatorDataAction, setSelectedLocation, setUserLocation } from '../map/actions';
import type { Coordinates } from '../map/models/serviceMapItem';
import { getGeolocator } from '../map/selectors';
import { ServicesMap } from '../map/view/ServicesMap';
import { stopServicesSearchGeocode } from '../places/actions';
import { ServiceTypeSelector } from './ServiceTypeSelector';
import { SearchServicesPanel } from './SearchServicesPanel';
import { useLoadFilterOptions } from './useLoadFilterOptions';
import { useAutoSearch } from './useAutoSearch';
import { useUnplacedAgency } from './useUnplacedAgency';

/** Searches car shops, agencies, health facilities and other places around the customer or another place. */
export const SearchServices = () => {
  const dispatch = useAppDispatch();
  const styles = getStyles(useFluidLayout().isTabletView);
  const geolocator = useAppSelector(getGeolocator);
  const { type, filters, services, mapLoading, userLocation, selectedLocation } = geolocator;
  // Kept here and not in the store, because the checkbox in the panel sets it and the map reads
  // it.
  const [showQRT, setShowQRT] = useState(false);
  useLoadFilterOptions();
  useAutoSearch();
  useUnplacedAgency();
  // The store outlives the screen, so without this reset a later visit would start from the old
  // search state.
  useOnScreenRemoved(() => dispatch(resetGeolocatorDataAction()));

  // Storing the position can start a new search by itself: without a place filter, `getCentre`
  // prefers `userLocation` to `selectedLocation`, and a new object counts as a new query.
  const setPosition = (position: Coordinates) => {
    dispatch(setUserLocation(position));
    // Keep a place that the customer chose before the position was found.
    if (selectedLocation.cap === undefined) dispatch(setSelectedLocation(position));
  };

  const searchHere = (position?: Coordinates) => {
    if (!position) return showAlert('Errore', 'Non è stato possibile reperire la tua posizione.');
    // Without an action for this type, the function ends before it cancels the pending lookup.
    const move = createPlaceFilterAction(type, filters, { location: position, locationString: '' });
    if (!move) return;
    // Cancel a pending lookup: its place would replace this one.
    dispatch(stopServicesSearchGeocode());
    // No search is dispatched here, since the changed filter makes `useAutoSearch` start one.
    dispatch(move);
  };

  return (
    <Gradient colors={colors.BLUE_GRADIENT} style={styles.page}>
      <View style={styles.side}>
        <ServiceTypeSelector />
        <SearchServicesPanel onChangeQRT={setShowQRT} showQRT={showQRT} />
      </View>
      <ServicesMap
        filters={filters}
        load={mapLoading}
        onMarkerPress={(service) => navigateTo(Screens.serviceDetail, { service })}
        onPressUserLocation={searchHere}
        selectedLocation={selectedLocation}
        services={services}
        showQRT={showQRT}
        type={type}
        userLocation={userLocation}
      />
      <CurrentLocation onFound={setPosition} />
    </Gradient>
  );
};

/**
 * On tablets the side takes a third of the row; on phones it may shrink to leave height for the
 * map.
 */
const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    page: { flex: 1, flexDirection: isTablet ? 'row' : 'column' },
    side: isTablet ? { width: '33.3%' } : { flexShrink: 1 },
  }),
);

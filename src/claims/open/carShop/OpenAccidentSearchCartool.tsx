/*
 * Shows a map of car shops around a searched place or the customer's own position.
 * `useCarShopSearch` supplies the results and the place search, while this screen keeps the
 * network filter and the customer's position. A marker opens the service detail, which gets
 * `select` as its callback; `select` writes the shop to the draft, closes this screen and lets the
 * opener continue.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { closeRoute, navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { type Coordinates, MapCalloutType, type ServiceMapItem } from '@/services/map/models/serviceMapItem';
import { ServicesMap } from '@/services/map/view/ServicesMap';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { CurrentLocation } from '@/ui/permissions/CurrentLocation';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import { SearchBarType } from '@/ui/search/searchProps';
import { colors, getView } from '@/ui/theme';
import { setOpenAccidentCartoolDataInformationAction } from '../actions';
import { CartoolType } from '../models/kinds';
import { useCarShopSearch } from './useCarShopSearch';

/** Finds a car shop of the company's network and stores it in the open claim. */
export const OpenAccidentSearchCartool = ({ route }: RouteProps<'OpenAccidentSearchCartool'>) => {
  const { t } = useLocalization();
  const styles = getStyles(useFluidLayout().isTabletView);
  const dispatch = useAppDispatch();
  const [showQRT, setShowQRT] = useState(false);
  // Reported by `CurrentLocation` and passed to the map. It is independent of `search.place`, the
  // centre of a search by place name, and setting it starts no search.
  const [userLocation, setUserLocation] = useState<Coordinates>();
  const { carShops, isSearching, ...search } = useCarShopSearch();

  /** While another search is pending, `carShops` is outdated. */
  const warnIfNoQRTShop = useEffectEvent(() => {
    // An empty result gives no warning here, since the message is about shops that were found but
    // do not belong to the network. One shop with `isQRT` is enough to stay silent.
    if (showQRT && !isSearching && carShops.length > 0 && !carShops.some(({ isQRT }) => isQRT))
      navigateTo(Screens.error, { title: 'Non sono presenti carrozzerie convenzionate QRT' });
  });
  // Runs when the filter or the list changes. The effect event reads the current `isSearching`
  // without making it a dependency, so the start or end of a search does not by itself open the
  // error screen again for the same list.
  useEffect(() => void warnIfNoQRTShop(), [showQRT, carShops]);

  // Runs from the service detail, which lies on top of this screen. The shop is stored first, so
  // the page opened by `cartoolSelected` already finds it in the draft.
  const select = ({ completeAddress: address, serviceName: name }: ServiceMapItem) => {
    dispatch(
      setOpenAccidentCartoolDataInformationAction({ address, name, type: CartoolType.trustedCarShop }),
    );
    // Closes by key, because this screen is not the topmost one at that moment.
    closeRoute(route.key);
    route.params.cartoolSelected();
  };

  // The map receives the whole list together with `showQRT`; nothing is filtered here.
  // `search.place` is undefined after a search around the customer.
  return (
    <View style={styles.screen}>
      <HeaderTitle
        edit
        iconButton={Images.ic_close}
        onEditPress={() => closeRoute(route.key)}
        text={t('common.searchBar.search_cartool')}
        textStyle={styles.title}
      />
      <View style={styles.panel}>
        <SearchFieldButton
          data={search.items}
          itemSelection={search.choose}
          onChangeCallback={search.suggest}
          placeholder={t('common.searchBar.search_place')}
          type={SearchBarType.location}
          value={search.text}
        />
        <Checkbox
          description={t('services.geolocator.show_only_QRT')}
          background="light"
          onPress={(status = false) => setShowQRT(status)}
          status={showQRT}
        />
      </View>
      <ServicesMap
        calloutType={MapCalloutType.select}
        load={isSearching}
        onMarkerPress={(service) => navigateTo(Screens.serviceDetail, { service, onSelect: select })}
        onPressUserLocation={search.searchHere}
        selectedLocation={search.place}
        services={carShops}
        showQRT={showQRT}
        type={ServicesGeoLocator.carShop}
        userLocation={userLocation}
      />
      <CurrentLocation onFound={setUserLocation} />
    </View>
  );
};

/**
 * Only the outer paddings come from the tablet or phone layout; the gap and bottom padding of the
 * panel are the same on both.
 */
const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingTop, paddingCorner, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    screen: { flex: 1, paddingTop, backgroundColor: colors.bk3 },
    title: { color: colors.blue_corvena },
    panel: { rowGap: 12, paddingHorizontal: paddingCorner, paddingTop: spacingNormal, paddingBottom: 12 },
  });
});

/*
 * Lets the customer switch the type of place to search. Both layouts draw the entries of
 * `filterData` through the same button and handle a press in the same way. A press is reported and
 * scrolled to first, and only a change of type reaches the store, where it affects the panel, the
 * map and the next search.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { resetGeolocatorKeyAction, setServicesGeolocator } from '../map/actions';
import { getGeolocatorType } from '../map/selectors';
import { filterData } from './filterData';
import { ServiceTypeSelectorButton } from './ServiceTypeSelectorButton';

/** Buttons for the types of places: a horizontal list on phones, rows on tablets. */
export const ServiceTypeSelector = () => {
  const dispatch = useAppDispatch();
  const { isTabletView } = useFluidLayout();
  const active = useAppSelector(getGeolocatorType);
  // Stays null on tablets, where no list is rendered, so the scroll is skipped there.
  const strip = useRef<FlatList>(null);

  // The value of the type serves directly as the list index, so `filterData` must keep the order
  // of those values for the strip to scroll to the pressed button.
  const choose = (type: ServicesGeoLocator, title: string) => {
    Analytics.geolocator.onPressSelector(title);
    strip.current?.scrollToIndex({ index: type, viewOffset: paddingCorner });
    // Pressing the active type again must not clear its text or its pending search.
    if (type === active) return;
    dispatch(setServicesGeolocator(type));
    dispatch(resetGeolocatorKeyAction('searchLocation'));
  };

  // The key serves the tablet rows; the phone list takes its keys from `keyExtractor`.
  const renderButton = ({ kind, title, icon }: (typeof filterData)[number]) => (
    <ServiceTypeSelectorButton
      active={active}
      icon={icon}
      key={kind}
      onPress={choose}
      text={title}
      type={kind}
    />
  );

  if (isTabletView) return <View style={styles.rows}>{filterData.map(renderButton)}</View>;
  return (
    <FlatList
      contentContainerStyle={styles.strip}
      data={filterData}
      extraData={active}
      horizontal
      initialNumToRender={filterData.length}
      keyExtractor={({ title }) => title}
      // Required by `scrollToIndex`: before the list is measured, it doesn't scroll.
      onScrollToIndexFailed={() => {}}
      ref={strip}
      renderItem={({ item }) => renderButton(item)}
      showsHorizontalScrollIndicator={false}
      style={styles.place}
    />
  );
};

/**
 * Read by `choose` although declared below it, which works because presses come after the module
 * has loaded.
 */
const { paddingCorner, spacingSmall } = getView();

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: spacingSmall, padding: getView(true).paddingCorner },
  place: { flexGrow: 0, flexShrink: 0 },
  strip: { columnGap: spacingSmall, paddingHorizontal: paddingCorner, paddingVertical: 12 },
});

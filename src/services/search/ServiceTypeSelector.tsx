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

/** What can be searched: a strip on phones, rows on tablets. */
export const ServiceTypeSelector = () => {
  const dispatch = useAppDispatch();
  const { isTabletView } = useFluidLayout();
  const active = useAppSelector(getGeolocatorType);
  const strip = useRef<FlatList>(null);

  const choose = (type: ServicesGeoLocator, title: string) => {
    Analytics.geolocator.onPressSelector(title);
    strip.current?.scrollToIndex({ index: type, viewOffset: paddingCorner });
    // The open one keeps its texts, and the search that it waits for.
    if (type === active) return;
    dispatch(setServicesGeolocator(type));
    dispatch(resetGeolocatorKeyAction('searchLocation'));
  };

  const draw = ({ kind, title, icon }: (typeof filterData)[number]) => (
    <ServiceTypeSelectorButton
      active={active}
      icon={icon}
      key={kind}
      onPress={choose}
      text={title}
      type={kind}
    />
  );

  if (isTabletView) return <View style={styles.rows}>{filterData.map(draw)}</View>;
  return (
    <FlatList
      contentContainerStyle={styles.strip}
      data={filterData}
      extraData={active}
      horizontal
      initialNumToRender={filterData.length}
      keyExtractor={({ title }) => title}
      // Until it is measured, it stays where it is.
      onScrollToIndexFailed={() => {}}
      ref={strip}
      renderItem={({ item }) => draw(item)}
      showsHorizontalScrollIndicator={false}
      style={styles.place}
    />
  );
};

const { paddingCorner, spacingSmall } = getView();

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: spacingSmall, padding: getView(true).paddingCorner },
  place: { flexGrow: 0, flexShrink: 0 },
  strip: { columnGap: spacingSmall, paddingHorizontal: paddingCorner, paddingVertical: 12 },
});

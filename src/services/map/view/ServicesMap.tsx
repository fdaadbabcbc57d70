import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import { useLocalization } from '@/core/texts/useLocalization';
import { type MapHandle, MapView } from '@/platform/map/MapView';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { Touchable } from '@/ui/press/Touchable';
import { colors, getView } from '@/ui/theme';
import type { Filters } from '../models/filters';
import type { Coordinates, MapCalloutType, ServiceMapItem } from '../models/serviceMapItem';
import { DefaultLocation } from '../state';
import { Camera } from './Camera';
import { CustomerMarkers } from './CustomerMarkers';
import { type PlacedItem, ServiceMarker } from './ServiceMarker';

/** Includes the marker below it. */
const MAX_CALLOUT_HEIGHT = 315;

interface Props {
  type: kinds;
  services: ServiceMapItem[];
  userLocation?: Coordinates;
  selectedLocation?: Coordinates;
  /** Health facilities have no map before there is a filter, unless `renderMapCriteria` is 'always'. */
  filters?: Filters;
  renderMapCriteria?: 'default' | 'always';
  /** Shows only the car shops of the QRT network. */
  showQRT?: boolean;
  load?: boolean;
  calloutType?: MapCalloutType;
  onMarkerPress: (item: ServiceMapItem) => void;
  onPressUserLocation?: (position?: Coordinates) => void;
}

const isMapVisible = ({ type, filters, renderMapCriteria }: Props) => {
  if (type === kinds.crystalCenter) return false;
  if (type === kinds.liquidationCenter) return Boolean(filters?.liquidationCenters);
  if (type !== kinds.healthFacilities) return true;
  return renderMapCriteria === 'always' || Boolean(filters?.healthFacilities);
};

/** A missing coordinate may be 0. */
const isKnown = (place?: Coordinates) => Boolean(place?.lat && place.lng);

/** Keeps the order of the markers after a search: phones replace a moved marker, and close its callout. */
const byKey = (one: PlacedItem, other: PlacedItem) => (one.key < other.key ? -1 : 1);

const OpenServicesMap = ({
  type,
  services,
  userLocation,
  selectedLocation,
  showQRT = false,
  load = false,
  calloutType,
  onMarkerPress,
  onPressUserLocation,
}: Props) => {
  const { t } = useLocalization();
  const map = useRef<MapHandle>(null);
  const [activeKey, setActiveKey] = useState<string>();

  const items = services.filter(
    (item): item is PlacedItem =>
      Boolean(item.location) && !(showQRT && item.type === kinds.carShop && !item.isQRT),
  );
  const initialPosition = [services.length > 0 ? selectedLocation : undefined, userLocation].find(isKnown);

  const activate = ({ key, location }: PlacedItem) => {
    setActiveKey(key);
    map.current?.moveTo(location, MAX_CALLOUT_HEIGHT);
  };

  const locate = () => {
    onPressUserLocation?.(userLocation);
    if (userLocation) map.current?.moveTo(userLocation);
  };

  return (
    <View style={styles.place}>
      <View aria-hidden={load} collapsable={false} style={styles.place}>
        <MapView ref={map} centre={initialPosition ?? DefaultLocation} span={0.6} style={styles.place}>
          {[...items].sort(byKey).map((item) => (
            <ServiceMarker
              key={item.key}
              calloutType={calloutType}
              isActive={item.key === activeKey}
              item={item}
              onPress={activate}
              onPressCallout={onMarkerPress}
            />
          ))}
          <CustomerMarkers selectedLocation={selectedLocation} userLocation={userLocation} />
          <Camera {...{ map, type, items, showQRT, userLocation, selectedLocation }} />
        </MapView>
        <Touchable
          accessibilityHint={joinHint(t('accessibility.to_view'), t('accessibility.your_position'))}
          accessibilityLabel={t('accessibility.your_position')}
          onPress={locate}
          style={styles.locate}
        >
          <Image source={Images.ic_crosshair_default} />
        </Touchable>
      </View>
      {load && <LoadingOverlay style={styles.veil} />}
    </View>
  );
};

export const ServicesMap = (props: Props) => isMapVisible(props) && <OpenServicesMap {...props} />;

const { shadow, spacingNormal } = getView();

const styles = StyleSheet.create({
  place: { flex: 1 },
  veil: { height: '100%' },
  locate: {
    ...shadow,
    position: 'absolute',
    right: spacingNormal,
    bottom: spacingNormal,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.white,
  },
});

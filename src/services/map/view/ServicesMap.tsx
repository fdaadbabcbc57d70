import { StyleSheet } from 'react-native';
import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { MapView } from '@/platform/MapView';
import { Images } from '@/ui/images';
import type { Filters } from '../models/filters';
import type { Coordinates, MapCalloutType, ServiceMapItem } from '../models/serviceMapItem';
import { DefaultLocation } from '../state';

interface Props {
  type: ServicesGeoLocator;
  services: ServiceMapItem[];
  userLocation?: Coordinates;
  selectedLocation?: Coordinates;
  /** Some kinds have no map before they have a filter, unless it is `always` drawn. */
  filters?: Filters;
  renderMapCriteria?: 'default' | 'always';
  /** Of the car shops, only those of the network. */
  showQRT?: boolean;
  /** A search runs. */
  load?: boolean;
  calloutType?: MapCalloutType;
  onMarkerPress: (item: ServiceMapItem) => void;
  onPressUserLocation?: (position?: Coordinates) => void;
}

export const ServicesMap = ({ services, userLocation, selectedLocation }: Props) => {
  const { lat, lng } =
    services.find(({ location }) => location)?.location ??
    selectedLocation ??
    userLocation ??
    DefaultLocation;

  return (
    <MapView
      centre={{ latitude: lat, longitude: lng }}
      markers={services.flatMap(({ location, image, serviceName }) =>
        location
          ? { latitude: location.lat, longitude: location.lng, image: Images[image], label: serviceName }
          : [],
      )}
      span={0.6}
      style={styles.map}
    />
  );
};

const styles = StyleSheet.create({ map: { flex: 1 } });

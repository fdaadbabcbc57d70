import { memo } from 'react';
import { MapMarker } from '@/platform/map/MapMarker';
import { Images } from '@/ui/images';
import type { Coordinates, MapCalloutType, ServiceMapItem } from '../models/serviceMapItem';
import { ServiceMapCallout } from './ServiceMapCallout';

/** An item with a position. */
export type PlacedItem = ServiceMapItem & { location: Coordinates };

interface Props {
  item: PlacedItem;
  isActive: boolean;
  calloutType?: MapCalloutType;
  onPress: (item: PlacedItem) => void;
  onPressCallout: (item: PlacedItem) => void;
}

/** Memoized: there may be 500 markers, and a press changes two of them. */
export const ServiceMarker = memo(function ServiceMarker({
  item,
  isActive,
  calloutType,
  onPress,
  onPressCallout,
}: Props) {
  return (
    <MapMarker
      callout={<ServiceMapCallout calloutType={calloutType} service={item} />}
      image={Images[isActive ? item.activeImage : item.image]}
      onPress={() => onPress(item)}
      onPressCallout={() => onPressCallout(item)}
      place={item.location}
      title={`${item.serviceName} ${item.completeAddress}`}
    />
  );
});

import { memo } from 'react';
import { MapMarker } from '@/platform/map/MapMarker';
import { Images } from '@/ui/images';
import type { Coordinates, MapCalloutType, ServiceMapItem } from '../models/serviceMapItem';
import { ServiceMapCallout } from './ServiceMapCallout';

/** It has a place on the map. */
export type PlacedItem = ServiceMapItem & { location: Coordinates };

interface Props {
  item: PlacedItem;
  isActive: boolean;
  calloutType?: MapCalloutType;
  onPress: (item: PlacedItem) => void;
  onPressCallout: (item: PlacedItem) => void;
}

/** There may be five hundred: a press draws two of them anew. */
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

import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import type { MapHandle } from '@/platform/map/MapView';
import type { Coordinates } from '../models/serviceMapItem';
import type { PlacedItem } from './ServiceMarker';

interface Props {
  map: RefObject<MapHandle | null>;
  type: ServicesGeoLocator;
  items: PlacedItem[];
  showQRT: boolean;
  userLocation?: Coordinates;
  selectedLocation?: Coordinates;
}

/**
 * Moves the map when its markers or its search change. Rendered inside the map, so that it mounts with it.
 */
export const Camera = ({ map, type, items, showQRT, userLocation, selectedLocation }: Props) => {
  const previous = useRef<unknown[]>([]);

  useEffect(() => {
    if (userLocation && !selectedLocation) map.current?.moveTo(userLocation);
  }, [map, userLocation, selectedLocation]);

  /** Setting the same markers again must not move the map while the customer is panning. */
  const follow = useEffectEvent(() => {
    const shown = [type, showQRT, selectedLocation, items.map(({ key }) => key).join()];
    const isNew = shown.some((part, index) => part !== previous.current[index]);
    previous.current = shown;
    if (isNew && items.length > 0) map.current?.moveTo(items[0].location);
  });
  useEffect(() => void follow(), [type, items, showQRT]);

  return null;
};

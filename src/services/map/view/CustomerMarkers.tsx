import { useLocalization } from '@/core/texts/useLocalization';
import { MapMarker } from '@/platform/map/MapMarker';
import { Images } from '@/ui/images';
import type { Coordinates } from '../models/serviceMapItem';
import { DefaultLocation } from '../state';

interface Props {
  userLocation?: Coordinates;
  selectedLocation?: Coordinates;
}

const isSame = (place: Coordinates, other?: Coordinates) =>
  place.lat === other?.lat && place.lng === other.lng;

/** Markers of the customer's position and of the searched place. */
export const CustomerMarkers = ({ userLocation, selectedLocation }: Props) => {
  const { t } = useLocalization();
  const isElsewhere =
    selectedLocation && ![userLocation, DefaultLocation].some((place) => isSame(selectedLocation, place));

  return (
    <>
      {userLocation && (
        <MapMarker
          accessible
          image={Images.ic_marker_user}
          isCentred
          place={userLocation}
          title={t('accessibility.your_position')}
        />
      )}
      {isElsewhere && (
        <MapMarker
          accessible
          image={Images.ic_marker_search}
          place={selectedLocation}
          title={t('accessibility.your_search_position')}
        />
      )}
    </>
  );
};

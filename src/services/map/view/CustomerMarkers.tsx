import { useLocalization } from '@/core/texts/useLocalization';
import { MapMarker } from '@/platform/map/MapMarker';
import { Images } from '@/ui/images';
import { isSamePlace } from '../models/isSamePlace';
import type { Coordinates } from '../models/serviceMapItem';
import { DefaultLocation } from '../state';

interface Props {
  userLocation?: Coordinates;
  selectedLocation?: Coordinates;
}

/** Markers of the customer's position and of the searched place. */
export const CustomerMarkers = ({ userLocation, selectedLocation }: Props) => {
  const { t } = useLocalization();
  const isElsewhere =
    selectedLocation &&
    ![userLocation, DefaultLocation].some((place) => isSamePlace(selectedLocation, place));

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

import { useState } from 'react';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch } from '@/core/state';
import { getCartoolsLoading } from '@/services/map/actions';
import type { Coordinates } from '@/services/map/models/serviceMapItem';
import { getServicesSearchGeocode, stopServicesSearchGeocode } from '@/services/places/actions';
import { usePlaceSuggestions } from '@/services/places/usePlaceSuggestions';
import type { SearchItem } from '@/ui/search/searchProps';

/** Searches car shops around the place that was chosen last. */
export const useCarShopSearch = () => {
  const dispatch = useAppDispatch();
  const { text, items, suggest, write } = usePlaceSuggestions();
  /** Where the car shops are looked for, if not around the customer. */
  const [place, setPlace] = useState<Coordinates>();

  /** The next place could not be looked up while this one is, nor would one that is left be of use. */
  const stop = () => dispatch(stopServicesSearchGeocode());
  useOnScreenRemoved(stop);

  const searchAround = (point: Coordinates) => dispatch(getCartoolsLoading(point));

  const choose = ({ label, value }: SearchItem) => {
    stop();
    write(label);
    dispatch(
      getServicesSearchGeocode(value, label, (found) => {
        setPlace(found);
        searchAround(found);
      }),
    );
  };

  const searchHere = (position?: Coordinates) => {
    if (!position) return;
    stop();
    write();
    setPlace(undefined);
    searchAround(position);
  };

  return { text, items, place, suggest, choose, searchHere };
};

import { useState } from 'react';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch } from '@/core/state';
import { getCartoolsLoading } from '@/services/map/actions';
import type { Coordinates } from '@/services/map/models/serviceMapItem';
import { getServicesSearchGeocode, stopServicesSearchGeocode } from '@/services/places/actions';
import { usePlaceSuggestions } from '@/services/places/usePlaceSuggestions';
import type { SearchItem } from '@/ui/search/searchProps';

export const useCarShopSearch = () => {
  const dispatch = useAppDispatch();
  const { text, items, suggest, setSearchText } = usePlaceSuggestions();
  /** Centre of the search. Undefined if that is the customer's own position. */
  const [place, setPlace] = useState<Coordinates>();

  /** Cancels the running geocoding request: while one runs, `onFirst` ignores the next. */
  const stop = () => dispatch(stopServicesSearchGeocode());
  useOnScreenRemoved(stop);

  const searchAround = (point: Coordinates) => dispatch(getCartoolsLoading(point));

  const choose = ({ label, value }: SearchItem) => {
    stop();
    setSearchText(label);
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
    setSearchText();
    setPlace(undefined);
    searchAround(position);
  };

  return { text, items, place, suggest, choose, searchHere };
};

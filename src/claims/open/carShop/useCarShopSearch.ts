import { useState } from 'react';
import { useLeaving } from '@/core/navigation/useLeaving';
import { useAppDispatch } from '@/core/state';
import { getCartoolsLoading } from '@/services/map/actions';
import type { Coordinates } from '@/services/map/models/serviceMapItem';
import {
  getServicesSearchAutocomplete,
  getServicesSearchGeocode,
  stopServicesSearchGeocode,
} from '@/services/places/actions';
import { toSearchItem } from '@/services/places/answers';
import { ENOUGH_LETTERS, type SearchItem } from '@/ui/search/searchProps';

interface Search {
  text: string;
  items: SearchItem[];
  /** Where the car shops are looked for, if not around the customer. */
  place?: Coordinates;
}

/** Searches car shops around the place that was chosen last. */
export const useCarShopSearch = () => {
  const dispatch = useAppDispatch();
  const [search, setSearch] = useState<Search>({ text: '', items: [] });

  /** The next place could not be looked up while this one is, nor would one that is left be of use. */
  const stop = () => dispatch(stopServicesSearchGeocode());
  useLeaving(stop);

  const suggest = (text: string) => {
    setSearch(({ place }) => ({ text, items: [], place }));
    if (text.length < ENOUGH_LETTERS) return;
    const show = (items: SearchItem[]) =>
      setSearch((latest) => (latest.text === text ? { ...latest, items } : latest));
    dispatch(
      getServicesSearchAutocomplete(text, (found) => show(found.map(toSearchItem)), undefined, 'geocode'),
    );
  };

  const searchAround = (place: Coordinates) => dispatch(getCartoolsLoading(place));

  const choose = ({ label, value }: SearchItem) => {
    stop();
    setSearch(({ place }) => ({ text: label, items: [], place }));
    dispatch(
      getServicesSearchGeocode(value, label, (place) => {
        setSearch((latest) => ({ ...latest, place }));
        searchAround(place);
      }),
    );
  };

  const searchHere = (position?: Coordinates) => {
    if (!position) return;
    stop();
    setSearch({ text: '', items: [] });
    searchAround(position);
  };

  return { ...search, suggest, choose, searchHere };
};

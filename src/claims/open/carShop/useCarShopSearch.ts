/*
 * Searches car shops for the open claim, around a chosen place or the customer's position. A
 * suggestion is first geocoded, and its coordinates then start the shop search, whereas the
 * customer's position starts it directly. Results come from the claim's part of the store, not
 * from the services map's own list.
 */
import { useState } from 'react';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getCartoolsLoading } from '@/services/map/actions';
import type { Coordinates, ServiceMapItem } from '@/services/map/models/serviceMapItem';
import { isPlaceSearchPending } from '@/services/map/selectors';
import { getServicesSearchGeocode, stopServicesSearchGeocode } from '@/services/places/actions';
import { usePlaceSuggestions } from '@/services/places/usePlaceSuggestions';
import type { SearchItem } from '@/ui/search/searchProps';
import { setOpenAccidentCartoolSearchPointAction } from '../actions';

/**
 * One shared array, because a new `[]` in the selector would count as a changed list on every run
 * and cause needless renders and effects.
 */
const none: ServiceMapItem[] = [];

export const useCarShopSearch = () => {
  const dispatch = useAppDispatch();
  const carShops = useAppSelector(({ openAccident }) => openAccident.cartools ?? none);
  // Looks only at the search around the claim's own point.
  const isSearching = useAppSelector((state) =>
    isPlaceSearchPending(state, ServicesGeoLocator.carShop, state.openAccident.cartoolSearchPoint),
  );
  const { text, items, suggest, setSearchText } = usePlaceSuggestions();
  /** Centre of the search. Undefined if that is the customer's own position. */
  const [place, setPlace] = useState<Coordinates>();

  /** Cancels the running geocoding request: while one runs, `onLeading` ignores the next. */
  const stop = () => dispatch(stopServicesSearchGeocode());
  useOnScreenRemoved(stop);

  const searchAround = (point: Coordinates, isAroundCustomer = false) => {
    dispatch(setOpenAccidentCartoolSearchPointAction(point));
    dispatch(getCartoolsLoading(point, isAroundCustomer));
  };

  const choose = ({ label, value }: SearchItem) => {
    stop();
    setSearchText(label);
    dispatch(
      getServicesSearchGeocode(value, label, (found) => {
        // The centre moves only once geocoding succeeds; until then the map keeps the earlier one,
        // although the field already shows the new label.
        setPlace(found);
        searchAround(found);
      }),
    );
  };

  const searchHere = (position?: Coordinates) => {
    // Without a position nothing changes, and a running geocoding request is not cancelled.
    if (!position) return;
    stop();
    setSearchText();
    // Removes the earlier place as centre, since this search is around the customer. The `true`
    // below marks it as such, and the shops then show their distance.
    setPlace(undefined);
    searchAround(position, true);
  };

  return { carShops, isSearching, text, items, place, suggest, choose, searchHere };
};

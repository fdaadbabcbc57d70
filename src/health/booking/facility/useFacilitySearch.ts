import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { type RootState, useAppSelector } from '@/core/state';
import { getHealthFacilitiesLoading } from '@/services/map/actions';
import type { Coordinates, ServiceMapItem } from '@/services/map/models/serviceMapItem';
import { isPlaceSearchPending } from '@/services/map/selectors';
import {
  getServicesAddressLookupLoadingAction,
  getServicesSearchGeocode,
  stopServicesSearchGeocode,
} from '@/services/places/actions';
import { usePlaceSuggestions } from '@/services/places/usePlaceSuggestions';
import type { SearchItem } from '@/ui/search/searchProps';
import { saveBookingFormFacilityFilterAction } from '../actions';
import { useBookingData } from '../useBookingData';
import { getFacilityFilter } from './getFacilityFilter';

const none: ServiceMapItem[] = [];

/** Searches facilities for the booking, around the customer or the last chosen place. */
export const useFacilitySearch = () => {
  const { dispatch, getState } = useStore<RootState>();
  const [criteria] = useState(() => getFacilityFilter(getState().booking));
  const { facilityFilter: filter, facilities: found } = useBookingData('form');
  const isSearching = useAppSelector((state) =>
    isPlaceSearchPending(state, ServicesGeoLocator.healthFacilities, filter),
  );
  const [userLocation, setUserLocation] = useState<Coordinates>();
  const isLocating = useAppSelector(({ services }) => services.addressLookupLoading);
  const { text, items, suggest, setSearchText } = usePlaceSuggestions();
  /** The customer's position, while its address is looked up. */
  const here = useRef<Coordinates>(undefined);
  /** True while the position of a chosen place is looked up. */
  const isChoosing = useRef(false);

  const stop = () => {
    here.current = undefined;
    dispatch(stopServicesSearchGeocode());
  };
  useOnScreenRemoved(stop);

  const searchAround = (location: Coordinates, locationString: string) => {
    const next = { ...criteria, location, locationString };
    dispatch(saveBookingFormFacilityFilterAction(next));
    dispatch(getHealthFacilitiesLoading(location, next));
  };

  /** Repeats the last search if it failed or was for another exam. */
  const resume = useEffectEvent(() => {
    if (!filter) return;
    const isFound = found?.queryKey === filter;
    const hasSameCriteria = JSON.stringify({ ...filter, ...criteria }) === JSON.stringify(filter);
    if (!isFound || !hasSameCriteria) searchAround(filter.location, filter.locationString);
  });
  useEffect(() => void resume(), []);

  const searchHere = (position?: Coordinates) => {
    if (!position) return;
    stop();
    setSearchText();
    dispatch(saveBookingFormFacilityFilterAction());
    here.current = position;
    dispatch(getServicesAddressLookupLoadingAction(`${position.lat},${position.lng}`));
  };

  const searchFound = useEffectEvent(() => {
    const { lookedUpAddress } = getState().services;
    if (here.current && lookedUpAddress) searchAround(here.current, lookedUpAddress);
    here.current = undefined;
  });
  useEffect(() => {
    if (!isLocating) searchFound();
  }, [isLocating]);

  return {
    /** Replaces text that was typed without choosing a suggestion by the place of the search. */
    text: filter?.locationString ?? text,
    items,
    facilities: found?.items ?? none,
    place: filter?.location,
    userLocation,
    isSearching,
    isLocating,
    /** True if no result has a position: the map would be empty without an explanation. */
    hasFoundNothing: found?.queryKey === filter && found?.items.every(({ location }) => !location),
    suggest,
    searchHere,

    /** Searches around the customer, unless there is a place from the last search or a newly chosen one. */
    begin: (position: Coordinates) => {
      setUserLocation(position);
      if (!filter && !isChoosing.current) searchHere(position);
    },

    choose: ({ label, value }: SearchItem) => {
      stop();
      setSearchText(label);
      dispatch(
        getServicesSearchGeocode(value, label, searchAround, (isRunning) => {
          isChoosing.current = isRunning;
        }),
      );
    },
  };
};

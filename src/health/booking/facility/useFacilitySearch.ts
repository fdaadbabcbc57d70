import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { type RootState, useAppSelector } from '@/core/state';
import {
  getHealthFacilitiesLoading,
  resetGeolocatorKeyAction,
  setHealthFacilitiesFilter,
  setUserLocation,
} from '@/services/map/actions';
import type { Coordinates } from '@/services/map/models/serviceMapItem';
import { getGeolocator } from '@/services/map/selectors';
import {
  getServicesAddressLookupLoadingAction,
  getServicesSearchGeocode,
  stopServicesSearchGeocode,
} from '@/services/places/actions';
import { usePlaceSuggestions } from '@/services/places/usePlaceSuggestions';
import type { SearchItem } from '@/ui/search/searchProps';
import { getFacilityFilter } from './getFacilityFilter';

/** Searches what suits the booking, around the customer or the place that he chose last. */
export const useFacilitySearch = () => {
  const { dispatch, getState } = useStore<RootState>();
  const [needs] = useState(() => getFacilityFilter(getState().booking));
  const { filters, healthFacilities: found } = useAppSelector(getGeolocator);
  const filter = filters.healthFacilities;
  const isLocating = useAppSelector(({ services }) => services.addressLookupLoading);
  const { text, items, suggest, setSearchText } = usePlaceSuggestions();
  /** Where the customer is, until its address is known. */
  const here = useRef<Coordinates>(undefined);
  /** A place was chosen, and it isn't known yet where it lies. */
  const isChoosing = useRef(false);

  const stop = () => {
    here.current = undefined;
    dispatch(stopServicesSearchGeocode());
  };
  useOnScreenRemoved(stop);

  const searchAround = (location: Coordinates, locationString: string) => {
    const next = { ...needs, location, locationString };
    dispatch(setHealthFacilitiesFilter(next));
    dispatch(getHealthFacilitiesLoading(location, next));
  };

  /** What was found for this place may have failed, or have been for another exam. */
  const resume = useEffectEvent(() => {
    if (!filter) return;
    const isFound = found?.queryKey === filter;
    const isSameNeed = JSON.stringify({ ...filter, ...needs }) === JSON.stringify(filter);
    if (!isFound || !isSameNeed) searchAround(filter.location, filter.locationString);
  });
  useEffect(() => void resume(), []);

  const searchHere = (position?: Coordinates) => {
    if (!position) return;
    stop();
    setSearchText();
    dispatch(resetGeolocatorKeyAction('filters'));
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
    /** What is typed and not chosen gives way to the place that is searched. */
    text: filter?.locationString ?? text,
    items,
    place: filter?.location,
    isLocating,
    /** The map would show nothing, and not tell why. */
    hasFoundNothing: found?.queryKey === filter && found?.items.every(({ location }) => !location),
    suggest,
    searchHere,

    /** The place of the last time still holds, and another may have been chosen by now. */
    begin: (position: Coordinates) => {
      dispatch(setUserLocation(position));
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

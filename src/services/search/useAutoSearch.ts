import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { type RootState, useAppSelector } from '@/core/state';
import { getPlaceFilter } from '../filters/placeFilter';
import { resumeSearches, setSearchLocation } from '../map/actions';
import { getGeolocator } from '../map/selectors';
import { getMissingFilter } from './getMissingFilter';
import { getNextSearchAction } from './getNextSearchAction';

/** Starts searches and sets their markers while the screen is focused. */
export const useAutoSearch = () => {
  const { dispatch, getState } = useStore<RootState>();
  const isOnTop = useIsOnTop();
  const geolocator = useAppSelector(getGeolocator);
  const { type, filters } = geolocator;
  const filter = getPlaceFilter(type, filters);
  const isFormOpen = getMissingFilter(geolocator) !== undefined;

  useEffect(() => {
    if (isOnTop) dispatch(resumeSearches());
  }, [dispatch, isOnTop]);

  // Replace text that was typed without choosing a suggestion by the place of the current search.
  useEffect(() => {
    if (isOnTop && !isFormOpen) dispatch(setSearchLocation(filter?.locationString ?? ''));
  }, [dispatch, isOnTop, isFormOpen, type, filter]);

  useEffect(() => {
    const next = isOnTop && getNextSearchAction(getState().geolocator);
    if (next) dispatch(next);
  }, [dispatch, getState, isOnTop, geolocator]);
};

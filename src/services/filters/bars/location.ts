import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import { localeManager } from '@/core/texts/localeManager';
import { setSearchLocation, setSelectedLocation } from '../../map/actions';
import type { PlaceFilter } from '../../map/models/filters';
import { DefaultLocation } from '../../map/state';
import {
  getServicesSearchAutocomplete,
  getServicesSearchGeocode,
  stopServicesSearchGeocode,
} from '../../places/actions';
import { type Place, toSearchItem } from '../../places/place';
import { getPlaceFilter, createPlaceFilterAction } from '../placeFilter';
import type { AppStore, SearchBar } from './searchBar';

/** Searches this type of place around another position. */
const move = (kind: kinds, place: PlaceFilter, { dispatch, getState }: AppStore) => {
  const action = createPlaceFilterAction(kind, getState().geolocator.filters, place);
  if (action) dispatch(action);
};

export const locationBar: SearchBar = {
  placeholder: () => localeManager('common.searchBar.search_place'),
  field: 'searchLocation',
  setText: setSearchLocation,

  suggest: (text, show, { dispatch }) => {
    dispatch(getServicesSearchAutocomplete(text, (found) => show(found.map(toSearchItem)), 'it', 'geocode'));
  },

  choose: ({ label, value }, store, onPendingChange) => {
    const { dispatch, getState } = store;
    const { type: kind, filters } = getState().geolocator;
    // Show the place of the current search until the new position is known.
    dispatch(setSearchLocation(getPlaceFilter(kind, filters)?.locationString ?? ''));

    const searchAround = (place: Place) => {
      // The customer may have selected another type during the lookup.
      if (getState().geolocator.type === kind) dispatch(setSearchLocation(label));
      move(kind, { location: place, locationString: label }, store);
      dispatch(setSelectedLocation(place));
    };
    dispatch(getServicesSearchGeocode(value, label, searchAround, onPendingChange));
  },

  clear: (store) => {
    store.dispatch(stopServicesSearchGeocode());
    const { type, filters, userLocation = DefaultLocation } = store.getState().geolocator;
    if (type === kinds.carShop || getPlaceFilter(type, filters))
      move(type, { location: userLocation, locationString: '' }, store);
  },
};

import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import { localeManager } from '@/core/texts/localeManager';
import { setSearchLocation, setSelectedLocation } from '../../map/actions';
import type { PlaceFilter } from '../../map/models/filters';
import { DefaultLocation } from '../../map/state';
import { getServicesSearchAutocomplete, getServicesSearchGeocode } from '../../places/actions';
import type { Place } from '../../places/answers';
import { getPlaceFilter, moveSearch } from '../placeFilter';
import type { AppStore, SearchBar } from './searchBar';

/** Of this kind, by the filter that it has now. */
const move = (kind: kinds, place: PlaceFilter, { dispatch, getState }: AppStore) => {
  const action = moveSearch(kind, getState().geolocator.filters, place);
  if (action) dispatch(action);
};

export const locationBar: SearchBar = {
  placeholder: () => localeManager('common.searchBar.search_place'),
  field: 'searchLocation',
  setText: setSearchLocation,

  suggest: (text, show, { dispatch }) => {
    dispatch(
      getServicesSearchAutocomplete(
        text,
        (found) => show(found.map(({ description, place_id }) => ({ label: description, value: place_id }))),
        'it',
        'geocode',
      ),
    );
  },

  choose: ({ label, value }, store) => {
    // Another kind may be on by the time that the place is known.
    const { type: kind, filters } = store.getState().geolocator;
    const hadFilter = getPlaceFilter(kind, filters) !== undefined;

    const take = (place: Place) => {
      move(kind, { location: place, locationString: label }, store);
      store.dispatch(setSelectedLocation(place));
    };

    /** Neither the field nor a filter may name a place that isn't searched. */
    const forget = () => {
      const { type, filters: current } = store.getState().geolocator;
      const filter = getPlaceFilter(kind, current);
      const isMisnamed = !hadFilter && filter?.locationString === label;
      if (isMisnamed) move(kind, { location: filter.location, locationString: '' }, store);
      if (type === kind) store.dispatch(setSearchLocation(isMisnamed ? '' : (filter?.locationString ?? '')));
    };

    store.dispatch(getServicesSearchGeocode(value, label, take, forget));
  },

  clear: (store) => {
    const { type, filters, userLocation = DefaultLocation } = store.getState().geolocator;
    if (type === kinds.carShop || getPlaceFilter(type, filters))
      move(type, { location: userLocation, locationString: '' }, store);
  },
};

import { localeManager } from '@/core/texts/localeManager';
import { matchesText } from '@/ui/search/matches';
import { setHealthFacilitiesFilter, setSearchNation } from '../../map/actions';
import type { SearchBar } from './searchBar';

export const nationBar: SearchBar = {
  placeholder: () => localeManager('common.searchBar.search_foreign_country'),
  field: 'searchNation',
  setText: setSearchNation,
  suggest: (text, show, { getState }) =>
    show(
      getState()
        .geolocator.nationsList.filter((nation) => matchesText(nation, text))
        .map((nation) => ({ label: nation, value: nation })),
    ),
  choose: ({ label: nation }, { dispatch, getState }) => {
    dispatch(setSearchNation(nation));
    const filter = getState().geolocator.filters.healthFacilities;
    if (filter) dispatch(setHealthFacilitiesFilter({ ...filter, nation }));
  },
};

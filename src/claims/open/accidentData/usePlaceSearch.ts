import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/state';
import { getServicesSearchAutocomplete } from '@/services/places/actions';
import type { SearchItem } from '@/ui/search/searchProps';
import {
  resetOpenAccidentPlaceAction,
  setOpenAccidentPlaceAction,
  setOpenAccidentSuggestedPlaceAction,
} from '../actions';
import type { AccidentData } from '../models/claimDraft';
import {
  getPlaceDataFormattedOutput,
  getPlaceDataFromSearchBarItem,
  getTypedParts,
  isAbroad,
  mapPredictionsToSearchBarItems,
  type Place,
} from '../models/place';

interface Search {
  text: string;
  /** Undefined while `text` is the claim's place, and then until suggestions arrive. */
  items?: SearchItem[];
  /**
   * The claim's place when `text` was entered. If the claim has another place by now, this search is
   * outdated.
   */
  place?: Place;
}

interface Props {
  accidentData?: AccidentData;
  isInItaly: boolean;
  /**
   * Opens the free-text page, which handles accidents abroad. That page passes none, and keeps the city and
   * street that were typed.
   */
  onAbroad?: () => void;
}

/** The search as it is before the customer types into it. */
const startSearch = (text: string, place?: Place): Search => ({ text, items: text ? undefined : [], place });

export const usePlaceSearch = ({ accidentData, isInItaly, onAbroad }: Props) => {
  const { place, suggestedPlace } = accidentData ?? {};
  const { dispatch, getState } = useStore<RootState>();
  const describe = () => startSearch(getPlaceDataFormattedOutput(place), place);
  const [lastSearch, setLastSearch] = useState(describe);
  const search = lastSearch.place === place ? lastSearch : describe();

  /** Without `change` the place is cleared. A place abroad replaces it entirely: only its nation is kept. */
  const write = (change?: Place, text = '') => {
    if (!change || isAbroad(change)) dispatch(resetOpenAccidentPlaceAction());
    if (change) dispatch(setOpenAccidentPlaceAction(change));
    setLastSearch(startSearch(text, getState().openAccident.accidentData?.place));
    if (isAbroad(change)) onAbroad?.();
  };

  const suggest = (text: string) => {
    setLastSearch({ ...search, text });
    if (!text) return;
    const show = (items: SearchItem[]) =>
      setLastSearch((latest) => (latest.text === text ? { ...latest, items } : latest));
    dispatch(
      getServicesSearchAutocomplete(
        text,
        (predictions) => show(mapPredictionsToSearchBarItems(predictions)),
        isInItaly ? 'IT' : undefined,
        'geocode',
      ),
    );
  };

  const choose = (item: SearchItem) => {
    const found = getPlaceDataFromSearchBarItem(item);
    if (!found || (isInItaly && isAbroad(found))) return;
    const keepsTypedParts = isAbroad(found) && !onAbroad;
    write(keepsTypedParts ? { ...getTypedParts(place, suggestedPlace), ...found } : found, item.label);
    if (!isAbroad(found)) dispatch(setOpenAccidentSuggestedPlaceAction({ ...suggestedPlace, ...found }));
  };

  /**
   * Clears the place too, unless the customer typed it and no suggestions have arrived since, or the last
   * search found nothing.
   */
  const clear = () => {
    if (search.items?.length === 0) setLastSearch({ ...search, text: '' });
    else if (search.text) write();
  };

  return { text: search.text, items: search.items, suggest, choose, clear, write };
};

import { useState } from 'react';
import { useAppDispatch } from '@/core/state';
import { MIN_SEARCH_LENGTH, type SearchItem } from '@/ui/search/searchProps';
import { getServicesSearchAutocomplete } from './actions';
import { toSearchItem } from './answers';

/** Suggests places for what is typed. An answer to an older text changes nothing. */
export const usePlaceSuggestions = (letters = MIN_SEARCH_LENGTH) => {
  const dispatch = useAppDispatch();
  const [search, setSearch] = useState({ text: '', items: [] as SearchItem[] });

  /** Takes the place of what was typed, and of its suggestions. */
  const setSearchText = (text = '') => setSearch({ text, items: [] });

  const suggest = (text: string) => {
    setSearchText(text);
    if (text.length < letters) return;
    const show = (items: SearchItem[]) =>
      setSearch((latest) => (latest.text === text ? { text, items } : latest));
    dispatch(
      getServicesSearchAutocomplete(text, (found) => show(found.map(toSearchItem)), undefined, 'geocode'),
    );
  };

  return { ...search, write: setSearchText, suggest };
};

import { useState } from 'react';
import { useAppDispatch } from '@/core/state';
import { MIN_SEARCH_LENGTH, type SearchItem } from '@/ui/search/searchProps';
import { getServicesSearchAutocomplete } from './actions';
import { toSearchItem } from './place';

/** Suggests places for the typed text. Ignores responses for an older text. */
export const usePlaceSuggestions = (letters = MIN_SEARCH_LENGTH) => {
  const dispatch = useAppDispatch();
  const [search, setSearch] = useState({ text: '', items: [] as SearchItem[] });

  /** Sets the text and clears the suggestions. */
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

  return { ...search, setSearchText, suggest };
};

import { useState } from 'react';
import { useStore } from 'react-redux';
import type { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { type RootState, useAppSelector } from '@/core/state';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import { MIN_SEARCH_LENGTH, type SearchItem } from '@/ui/search/searchProps';
import { setAutocompleteData, setSearchServices } from '../map/actions';
import { getGeolocator } from '../map/selectors';
import { searchBars } from './bars';
import type { SearchBar } from './bars/searchBar';

/** Search field for a place, an agent or a nation. Reads and writes the geolocator state itself. */
export const GeolocatorSearchField = ({ type }: { type: keyof typeof searchBars }) => {
  const store = useStore<RootState>();
  const { dispatch, getState } = store;
  const bar: SearchBar = searchBars[type];
  const { type: kind, [bar.field]: text, autocompleteData } = useAppSelector(getGeolocator);
  // The chosen suggestion, rendered as the field's text while its position is looked up.
  const [pendingItem, setPendingItem] = useState<{ label: string; kind: ServicesGeoLocator }>();

  const show = (items: SearchItem[]) => void dispatch(setAutocompleteData(items));

  const suggest = (typed: string) => {
    const { autocompleteData: shown } = getState().geolocator;
    // Ignore suggestions that arrive after another letter was typed or another field was focused.
    const showIfWanted = (items: SearchItem[]) => {
      if (getState().geolocator.autocompleteData === shown) show(items);
    };
    bar.suggest?.(typed, showIfWanted, store);
  };

  const change = (typed: string) => {
    if (bar.setText) dispatch(bar.setText(typed));
    if (typed.length < MIN_SEARCH_LENGTH) show([]);
    else suggest(typed);
  };

  const clear = () => {
    if (bar.setText) dispatch(bar.setText(''));
    bar.clear?.(store);
    dispatch(setSearchServices([]));
    show([]);
  };

  const choose = (item: SearchItem) =>
    bar.choose?.(item, store, (isRunning) =>
      setPendingItem(isRunning ? { label: item.label, kind } : undefined),
    );

  return (
    <SearchFieldButton
      data={autocompleteData}
      itemsAttributedStrings={bar.highlightMatch}
      itemSelection={choose}
      onCancelIconPressedCallback={clear}
      onChangeCallback={change}
      onFocusCallback={() => show([])}
      placeholder={bar.placeholder()}
      type={type}
      value={pendingItem?.kind === kind ? pendingItem.label : text}
    />
  );
};

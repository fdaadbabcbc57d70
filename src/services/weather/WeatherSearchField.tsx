import { useStore } from 'react-redux';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { type RootState, useAppSelector } from '@/core/state';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import { MIN_SEARCH_LENGTH, type SearchItem } from '@/ui/search/searchProps';
import {
  getServicesSearchAutocomplete,
  getServicesSearchGeocode,
  stopServicesSearchGeocode,
} from '../places/actions';
import { toSearchItem } from '../places/place';
import {
  NEW_PLACE,
  setWeatherAutocompleteData,
  setWeatherLocationLoading,
  setWeatherSearchLocation,
} from './actions';

/** Adds the chosen place to the storm alerts. */
export const WeatherSearchField = () => {
  const { dispatch, getState } = useStore<RootState>();
  const { search, autocomplete } = useAppSelector(({ weather }) => weather);

  const isSaved = (name: string) =>
    getState().weather.locations?.some((location) => location.name === name) ?? false;

  const clear = () => {
    dispatch(stopServicesSearchGeocode());
    dispatch(setWeatherAutocompleteData([]));
    dispatch(setWeatherSearchLocation(''));
  };

  const suggest = (text: string) =>
    dispatch(
      getServicesSearchAutocomplete(
        text,
        (predictions) => {
          if (getState().weather.search !== text) return;
          const items = predictions
            .map(toSearchItem)
            .map((item) => ({ ...item, isFavorite: isSaved(item.label) }));
          dispatch(setWeatherAutocompleteData(items));
        },
        'it',
      ),
    );

  const change = (text: string) => {
    if (!text) return clear();
    dispatch(setWeatherSearchLocation(text));
    if (text.length >= MIN_SEARCH_LENGTH) suggest(text);
  };

  const add = ({ label, value }: SearchItem) => {
    dispatch(setWeatherSearchLocation(label));
    dispatch(
      getServicesSearchGeocode(value, label, ({ lat, lng }, name) => {
        if (!isSaved(name)) dispatch(setWeatherLocationLoading(NEW_PLACE, name, lat, lng));
        clear();
      }),
    );
  };

  useOnScreenRemoved(clear);

  return (
    <SearchFieldButton
      data={autocomplete}
      itemSelection={add}
      onCancelIconPressedCallback={clear}
      onChangeCallback={change}
      placeholder="Aggiungi nuovo luogo"
      value={search}
    />
  );
};

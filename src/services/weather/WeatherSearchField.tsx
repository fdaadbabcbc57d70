import { useStore } from 'react-redux';
import { isOpen } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { type RootState, useAppSelector } from '@/core/state';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import type { SearchItem } from '@/ui/search/searchProps';
import { getServicesSearchAutocomplete, getServicesSearchGeocode } from '../places/actions';
import {
  NEW_PLACE,
  setWeatherAutocompleteData,
  setWeatherLocationLoading,
  setWeatherSearchLocation,
} from './actions';

/** So many letters are worth a suggestion. */
const ENOUGH = 3;

/** Adds the place that is picked. */
export const WeatherSearchField = () => {
  const { dispatch, getState } = useStore<RootState>();
  const { search, autocomplete } = useAppSelector(({ weather }) => weather);

  const isSaved = (name: string) =>
    getState().weather.locations?.some((location) => location.name === name) ?? false;

  const clear = () => {
    dispatch(setWeatherAutocompleteData([]));
    dispatch(setWeatherSearchLocation(''));
  };

  const suggest = (text: string) =>
    dispatch(
      getServicesSearchAutocomplete(
        text,
        (predictions) => {
          if (getState().weather.search !== text) return;
          const items = predictions.map(({ description: label, place_id: value }) => ({
            label,
            value,
            isFavorite: isSaved(label),
          }));
          dispatch(setWeatherAutocompleteData(items));
        },
        'it',
      ),
    );

  const change = (text: string) => {
    if (!text) return clear();
    dispatch(setWeatherSearchLocation(text));
    if (text.length >= ENOUGH) suggest(text);
  };

  const add = ({ label, value }: SearchItem) => {
    dispatch(setWeatherSearchLocation(label));
    dispatch(
      getServicesSearchGeocode(value, label, ({ lat, lng }, name) => {
        if (isOpen(Screens.alertWeather) && !isSaved(name))
          dispatch(setWeatherLocationLoading(NEW_PLACE, name, lat, lng));
        clear();
      }),
    );
  };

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

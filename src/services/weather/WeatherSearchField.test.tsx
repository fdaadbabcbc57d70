import { act, fireEvent, screen } from '@testing-library/react';
import { runFeature } from '@/access/testing';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { Search } from '@/ui/search/Search';
import { actionWatcher } from '../places/watcher';
import { getWeatherLocationsSuccess } from './actions';
import { SET_WEATHER_SELECTED_LOCATION_LOADING } from './actionTypes';
import { weatherReducer } from './reducer';
import { WeatherSearchField } from './WeatherSearchField';

jest.useFakeTimers();

const MILAN = 'Milano, MI, Italia';

/** Chooses Milan from the suggestions. */
const pick = async (saved: string[]) => {
  const responses = {
    'autocomplete/json': { data: { predictions: [{ place_id: '1', description: MILAN }] } },
    'details/json': { data: { result: { geometry: { location: { lat: 45.46, lng: 9.19 } } } } },
  };
  const app = runFeature(responses, { weather: weatherReducer }, actionWatcher);
  app.dispatch(
    getWeatherLocationsSuccess(saved.map((name) => ({ id: name, name, latitude: 0, longitude: 0 }))),
  );
  renderScreens({ Home: null, AlertWeather: WeatherSearchField, Search }, app);
  act(() => navigateTo(Screens.alertWeather));
  fireEvent.click(screen.getByRole('button', { name: 'Aggiungi nuovo luogo' }));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'mil' } });
  await act(advanceTimers);
  fireEvent.click(screen.getByRole('button', { name: MILAN }));
  const added = () =>
    app.actions.flatMap((action) => (action.type === SET_WEATHER_SELECTED_LOCATION_LOADING ? [action] : []));
  return { ...app, added };
};

test.each([
  ['is added', ['Milano'], 1],
  ['that is saved already is not added again', [MILAN], 0],
])('a picked place %s', async (_, saved, times) => {
  const { added, getState } = await pick(saved);
  expect(getState().weather).toMatchObject({
    search: MILAN,
    autocomplete: [{ isFavorite: times === 0 }],
  });
  await act(advanceTimers);
  expect(added()).toHaveLength(times);
  expect(getState().weather).toMatchObject({ search: '', autocomplete: [] });
});

const takeBack = () => {
  fireEvent.click(screen.getByRole('button', { name: MILAN }));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '' } });
};

test.each([
  ['the screen is left', () => act(() => navigateBack())],
  ['it is taken back', takeBack],
])('a place that is still looked up when %s is not added', async (_, stop) => {
  const { added } = await pick([]);
  stop();
  await act(advanceTimers);
  expect(added()).toEqual([]);
});

import { render, screen } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import { weatherInitialState, type WeatherState } from './state';
import { WeatherPlaces } from './WeatherPlaces';

const texts = ['Non hai luoghi salvati', 'Roma', 'Riprova'];
const rome = { id: '1', name: 'Roma', latitude: 41.9, longitude: 12.5 };

test.each<[string, Partial<WeatherState>, string[]]>([
  ['nothing is saved', { locations: [] }, ['Non hai luoghi salvati']],
  ['the first place is loading', { locations: [], load: true }, []],
  ['the first place failed to load', { locations: [], error: true }, ['Riprova']],
  ['another place failed to load', { locations: [rome], error: true }, ['Roma', 'Riprova']],
])('where %s, the list shows only what is known', (_, weather, told) => {
  const { wrapper } = mockStore({ weather: { ...weatherInitialState, ...weather } });
  render(<WeatherPlaces onRemove={() => {}} />, { wrapper });
  expect(texts.filter((text) => screen.queryByText(text))).toEqual(told);
});

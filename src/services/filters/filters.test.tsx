import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { runFeature } from '@/access/testing';
import type { MockResponses, MockResponse } from '@/core/backend/testing';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import { renderScreens } from '@/core/navigation/testing';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { Search } from '@/ui/search/Search';
import { SearchBarType } from '@/ui/search/searchProps';
import * as actions from '../map/actions';
import { SearchCriteriaHealth } from '../map/models/filters';
import { requestReducer } from '../map/reducer';
import { DefaultLocation } from '../map/state';
import { actionWatcher } from '../places/watcher';
import { GeolocatorFilterPanel } from './GeolocatorFilterPanel';
import { GeolocatorSearchField } from './GeolocatorSearchField';

const milan = { lat: 45.46, lng: 9.19 };
const places: MockResponses = {
  'autocomplete/json': { data: { predictions: [{ place_id: '1', description: 'Milano, Italia' }] } },
  'details/json': { data: { result: { geometry: { location: milan } } } },
};

const open = (Page: ComponentType, responses = places) => {
  jest.useFakeTimers();
  const store = runFeature(responses, { geolocator: requestReducer }, actionWatcher);
  renderScreens({ Page, Search, Error: null }, store);
  return { store, geolocator: () => store.getState().geolocator as RootState['geolocator'] };
};

const button = (name: string) => screen.getAllByRole<HTMLButtonElement>('button', { name }).at(-1)!;
const press = (name: string) => fireEvent.click(button(name));
const type = (label: string, text: string) =>
  fireEvent.change(screen.getAllByRole('textbox', { name: label }).at(-1)!, { target: { value: text } });
const wait = () => act(advanceTimers);

const PlaceField = () => <GeolocatorSearchField type={SearchBarType.location} />;

const choosePlace = async () => {
  press('Cerca luogo');
  type('Cerca luogo', 'mil');
  await wait();
  press('Milano, Italia');
};

const clinics = {
  criteria: SearchCriteriaHealth.italy,
  product: { name: 'Salute Base', type: '17401' },
  nation: '',
  location: DefaultLocation,
  locationString: '',
};

test('a place that is looked up late applies to the type it was chosen for, with its current filter', async () => {
  const { store, geolocator } = open(PlaceField);
  act(() => {
    store.dispatch(actions.setServicesGeolocator(kinds.healthFacilities));
    store.dispatch(actions.setHealthFacilitiesFilter(clinics));
  });
  await choosePlace();
  const product = { name: 'Salute Piena', type: '17402' };
  act(() => {
    store.dispatch(actions.setHealthFacilitiesFilter({ ...clinics, product }));
    store.dispatch(actions.setServicesGeolocator(kinds.agency));
  });
  await wait();

  expect(geolocator()).toMatchObject({
    filters: { healthFacilities: { product, location: milan, locationString: 'Milano, Italia' } },
    selectedLocation: milan,
  });
  expect(geolocator().filters.agencies).toBeUndefined();
});

test('suggestions for one field never reach another', async () => {
  open(() => (
    <>
      <PlaceField />
      <GeolocatorSearchField type={SearchBarType.nation} />
    </>
  ));
  press('Cerca luogo');
  type('Cerca luogo', 'mil');
  press('Chiudi');
  press('Cerca nazione estera');
  fireEvent.focus(screen.getByRole('textbox', { name: 'Cerca nazione estera' }));
  await wait();
  expect(screen.queryByText('Milano, Italia')).toBeNull();
});

test('clearing the place searches around the customer or the default, with the same object', () => {
  const { store, geolocator } = open(PlaceField);
  press('Cerca luogo');
  const clear = () => {
    type('Cerca luogo', 'mi');
    press('Cancella');
    return geolocator().filters.cartools?.location;
  };
  expect(clear()).toBe(DefaultLocation);
  act(() => void store.dispatch(actions.setUserLocation(milan)));
  expect(clear()).toBe(milan);
});

test.each<[string, MockResponse, string]>([
  ['gets the place once it is found', places['details/json'] as MockResponse, 'Milano, Italia'],
  ['has no place if it fails to load', { status: 500 }, ''],
])('a filter that is applied while its place loads %s', async (_, details, name) => {
  const { store, geolocator } = open(() => <GeolocatorFilterPanel type={kinds.liquidationCenter} />, {
    ...places,
    'details/json': details,
  });
  act(() => void store.dispatch(actions.setServicesGeolocator(kinds.liquidationCenter)));
  await choosePlace();
  button('Milano, Italia');
  press('Applica filtri');
  await wait();
  expect(geolocator().filters.liquidationCenters).toMatchObject({
    location: name ? milan : DefaultLocation,
    locationString: name,
  });
  screen.getByLabelText(name || 'Cerca luogo');
});

describe('the filter for clinics', () => {
  const openFilter = () => open(() => <GeolocatorFilterPanel type={kinds.healthFacilities} />);

  test('requires a product in Italy or a nation abroad, and is stored once', async () => {
    const { store, geolocator } = openFilter();
    expect(screen.queryByRole('combobox')).toBeNull();
    expect(button('Applica filtri').disabled).toBe(true);

    act(() => void store.dispatch(actions.getHealthProductsSuccess([clinics.product])));
    fireEvent.click(screen.getByRole('combobox'));
    press('Salute Base');
    expect(button('Applica filtri').disabled).toBe(false);

    press('Estero');
    expect(button('Applica filtri').disabled).toBe(true);
    press('Cerca nazione estera');
    type('Cerca nazione estera', 'Fra');
    press('Chiudi');
    press('Applica filtri');
    const filter = geolocator().filters.healthFacilities;
    press('Applica filtri');
    expect(filter).toMatchObject({ criteria: 'Estero', nation: 'Fra', product: clinics.product });
    expect(geolocator().filters.healthFacilities).toBe(filter);
  });

  test('keeps its place, though another one was chosen for car shops since', () => {
    const { store, geolocator } = openFilter();
    const filter = { ...clinics, location: milan, locationString: 'Milano' };
    act(() => {
      store.dispatch(actions.setHealthFacilitiesFilter(filter));
      store.dispatch(actions.setSelectedLocation({ lat: 41.9, lng: 12.5 }));
    });
    press('Estero');
    press('Italia');
    press('Applica filtri');
    expect(geolocator().filters.healthFacilities).toMatchObject({
      location: milan,
      locationString: 'Milano',
    });
  });
});

import { act, fireEvent, screen } from '@testing-library/react';
import { runFeature } from '@/access/testing';
import { getUrl, type MockResponses, respondAfter } from '@/core/backend/testing';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens, getOpenRoutes } from '@/core/navigation/testing';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { mockDevice } from '@/platform/testing';
import { getInsurancesSuccessAction } from '@/policies/model/actions/lists';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { insurancesReducer } from '@/policies/model/reducer';
import { locationBar } from '../filters/bars/location';
import type { AppStore } from '../filters/bars/searchBar';
import * as actions from '../map/actions';
import { requestReducer } from '../map/reducer';
import { actionWatcher } from '../map/watcher';
import { actionWatcher as placesWatcher } from '../places/watcher';
import { SearchServices } from './SearchServices';

jest.mock('@/platform/map/MapView', () => jest.requireActual('@/platform/map/testing'));
jest.mock('@/platform/map/MapMarker', () => jest.requireActual('@/platform/map/testing'));

const SHOPS = 'GetCarrozzerieByCoordinate';
const verona = { lat: 45.4384, lng: 10.9917, cap: '37121' };
const milan = { lat: 45.4642, lng: 9.19 };

const wait = () => act(advanceTimers);

const open = async (responses: MockResponses, position: 'blocked' | 'granted' = 'granted') => {
  jest.useFakeTimers();
  mockDevice({ position });
  const store = runFeature(
    { GetAgenzieEAgenteCRM: { data: [] }, DispatcherBaApp: { data: {} }, ...responses },
    { insurances: insurancesReducer, geolocator: requestReducer },
    function* () {
      yield* actionWatcher();
      yield* placesWatcher();
    },
  );
  renderScreens({ Home: null, SearchServices, Search: null, ServiceDetail: null }, store);
  act(() => navigateTo(Screens.searchServices));
  await wait();
  return {
    ...store,
    geolocator: () => store.getState().geolocator as RootState['geolocator'],
    count: (path: string) => store.sent.filter((call) => getUrl(call).endsWith(path)).length,
  };
};

const cover = async () => {
  act(() => navigateTo(Screens.search, { field: '' }));
  await wait();
};
const comeBack = async () => {
  act(() => navigateBack());
  await wait();
};

test('failed searches run again when the map is focused, empty lists are not loaded again', async () => {
  const { count } = await open({ [SHOPS]: { status: 500 } });
  const refused = count(SHOPS);
  await wait();
  expect(count(SHOPS)).toBe(refused);
  await cover();
  expect(count(SHOPS)).toBe(refused);
  await comeBack();
  expect(count(SHOPS)).toBeGreaterThan(refused);
  expect(count('GetAgenzieEAgenteCRM')).toBe(1);
});

test('health products are loaded after the policies', async () => {
  const { dispatch, geolocator } = await open({
    GetCodiciLumoProdottiSanitari: {
      data: [
        { Descrizione: 'Salute Piena', ElencoClumo: ['17401'] },
        { Descrizione: 'Dentista Sereno', ElencoClumo: ['18101'] },
      ],
    },
  });
  const policy = { productLumoCode: '17401' } as InsuranceCardModel;
  act(() => void dispatch(getInsurancesSuccessAction([policy])));
  await wait();
  expect(geolocator().healthProducts.map(({ name }) => name)).toEqual(['Salute Piena']);
});

test('a chosen place stays when the position of the customer arrives later', async () => {
  const { dispatch, geolocator } = await open({ [SHOPS]: { data: [] } }, 'blocked');
  act(() => {
    dispatch(actions.setCartoolsFilter({ location: verona, locationString: 'Verona' }));
    dispatch(actions.setSelectedLocation(verona));
  });
  act(() => {
    window.dispatchEvent(new CustomEvent('permissions', { detail: { position: 'granted' } }));
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await wait();
  expect(geolocator()).toMatchObject({
    userLocation: milan,
    selectedLocation: verona,
    cartools: { queryKey: verona },
    searchLocation: 'Verona',
  });
});

test('searching around the customer cancels the pending lookup of a place', async () => {
  const found = { geometry: { location: { lat: verona.lat, lng: verona.lng } } };
  const respond = () => respondAfter(500, { data: { result: found } });
  const store = await open({ [SHOPS]: { data: [] }, 'details/json': respond });
  act(() => locationBar.choose!({ label: 'Verona', value: '1' }, store as unknown as AppStore, () => {}));
  fireEvent.click(screen.getByRole('button', { name: 'la tua posizione' }));
  await wait();
  expect(store.geolocator()).toMatchObject({ cartools: { queryKey: milan }, searchLocation: '' });
});

test('text without a chosen suggestion is replaced by the place of the search', async () => {
  const { dispatch, geolocator } = await open({ [SHOPS]: { data: [] } });
  await cover();
  act(() => void dispatch(actions.setSearchLocation('Ver')));
  await comeBack();
  expect(geolocator().searchLocation).toBe('');

  fireEvent.click(screen.getByRole('button', { name: 'Centri liquidazione' }));
  await cover();
  act(() => void dispatch(actions.setSearchLocation('Ver')));
  await comeBack();
  expect(geolocator().searchLocation).toBe('Ver');
});

test('pressing the selected type again keeps its search', async () => {
  const pending = new Promise<never>(() => {});
  const { geolocator } = await open({ [SHOPS]: () => pending });
  fireEvent.click(screen.getByRole('button', { name: 'Carrozzerie fiduciarie' }));
  expect(geolocator().mapLoading).toBe(true);
});

test("an agent's agency without a position opens by itself, once for each choice", async () => {
  const { dispatch } = await open({
    GetAgenziaByCodiceCRM: { data: { CodiceAgenzia: '338', NomeEnte: 'Sala', DatiGeolocalizzazione: {} } },
  });
  const choose = async () => {
    act(() => void dispatch(actions.setAgentsFilter({ name: 'Marco Sala', agencyCode: '338' })));
    await wait();
  };
  fireEvent.click(screen.getByRole('button', { name: 'Agente' }));
  await choose();
  expect(getOpenRoutes()).toEqual(['Home', 'SearchServices', 'ServiceDetail']);
  await comeBack();
  expect(getOpenRoutes()).toEqual(['Home', 'SearchServices']);
  await choose();
  expect(getOpenRoutes()).toEqual(['Home', 'SearchServices', 'ServiceDetail']);
});

test('no search starts under another screen, and closing this one resets the map', async () => {
  const { dispatch, geolocator, count } = await open({ [SHOPS]: { data: [] } });
  const before = count(SHOPS);
  await cover();
  act(() => void dispatch(actions.setCartoolsFilter({ location: verona, locationString: 'Verona' })));
  await wait();
  expect(count(SHOPS)).toBe(before);

  act(() => navigateBack(2));
  await wait();
  expect(count(SHOPS)).toBe(before);
  expect(geolocator()).toMatchObject({ cartools: undefined, userLocation: undefined, services: [] });
});

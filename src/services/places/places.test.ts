import { runFeature } from '@/access/testing';
import { type MockResponses, getPayload } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { servicesReducer } from '../catalogue/reducer';
import { resetGeolocatorDataAction } from '../map/actions';
import {
  getServicesAddressLookupLoadingAction,
  getServicesSearchAutocomplete,
  getServicesSearchGeocode,
  stopServicesSearchGeocode,
} from './actions';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const start = (responses: MockResponses) => {
  const { screens, open } = mockNavigator({ top: 'SearchServices' });
  return { ...runFeature(responses, { services: servicesReducer }, actionWatcher), screens, open };
};

const error = { name: 'Error', params: { title: 'Si è verificato un errore. Riprova più tardi' } };

test('only the last typed text gets suggestions', async () => {
  const { dispatch, sent } = start({
    'autocomplete/json': ({ input }) => ({ data: { predictions: [input] } }),
  });
  const shown: unknown[] = [];
  const show = (predictions: unknown[]) => shown.push(...predictions);

  dispatch(getServicesSearchAutocomplete('Mil', show, 'it', 'geocode'));
  await jest.advanceTimersByTimeAsync(100);
  dispatch(getServicesSearchAutocomplete('Mila', show));
  await advanceTimers();

  expect(shown).toEqual(['Mila']);
  expect(sent.map(getPayload)).toMatchObject([{ input: 'Mila', components: '', types: '(regions)' }]);
});

const named = (formatted_address: string) => ({ formatted_address });

test.each([
  [{ status: 'OK', results: [named('Via Roma 1, Torino'), named('Torino')] }, 'Via Roma 1, Torino'],
  [
    { status: 'ZERO_RESULTS', plus_code: { compound_code: 'FP9J+5X San Donato Milanese' } },
    'San Donato Milanese',
  ],
  [{ status: 'UNKNOWN_ERROR', results: [named('Torino')] }, undefined],
  [{ status: 'OK', results: [] }, undefined],
])('after the response %j, the address is "%s"', async (data, address) => {
  const { dispatch, getState, screens } = start({ 'geocode/json': { data } });
  dispatch(getServicesAddressLookupLoadingAction('45,7'));
  expect(getState().services.addressLookupLoading).toBe(true);
  await advanceTimers();
  expect(getState().services).toMatchObject({ addressLookupLoading: false });
  expect(getState().services.lookedUpAddress).toBe(address);
  expect(screens).toEqual(address ? [] : [error]);
});

const location = { lat: 45.46, lng: 9.19 };
const milan = {
  geometry: { location },
  address_components: [
    { types: ['locality'], short_name: 'Milano' },
    { types: ['postal_code'], short_name: '20121' },
  ],
};

describe('a chosen place', () => {
  const ask = (responses: MockResponses) => {
    const app = start(responses);
    const found = jest.fn();
    const choose = (name: string) => app.dispatch(getServicesSearchGeocode('1', name, found));
    return { ...app, choose, found };
  };

  test('is looked up, and a second one chosen meanwhile is ignored', async () => {
    const { choose, found, sent } = ask({ 'details/json': { data: { result: milan } } });
    choose('Milano');
    choose('Roma');
    await advanceTimers();
    expect(found.mock.calls).toEqual([[{ ...location, cap: '20121' }, 'Milano']]);
    expect(sent).toHaveLength(1);
  });

  test.each([
    ['does not exist', { data: { status: 'NOT_FOUND' } }],
    ['fails to load', { status: 500 }],
  ])('that %s shows an error, even if its filter has closed', async (_, reply) => {
    const { choose, found, screens, open } = ask({ 'details/json': reply });
    open.push({ name: 'EditSearch' });
    choose('Milano');
    open.pop();
    await advanceTimers();
    expect(screens).toEqual([error]);
    expect(found).not.toHaveBeenCalled();
  });

  test.each([
    ['its map has closed', resetGeolocatorDataAction()],
    ['the customer has removed it', stopServicesSearchGeocode()],
  ])('is ignored if its response arrives after %s, and the next one loads at once', async (_, stop) => {
    let respond = () => {};
    const late = new Promise<object>((resolve) => (respond = () => resolve({ data: { result: milan } })));
    const { choose, found, dispatch } = ask({ 'details/json': () => late });
    choose('Milano');
    dispatch(stop);
    choose('Roma');
    respond();
    await advanceTimers();
    expect(found.mock.calls.map(([, name]) => name)).toEqual(['Roma']);
  });
});

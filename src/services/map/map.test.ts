/*
 * Runs the map's reducer and watcher against mocked responses and checks stored results, loading
 * state and dispatched actions. Each test that needs an app builds its own with `start`,
 * dispatches actions, moves the fake clock and reads the `geolocator` state. Responses wait for
 * the clock, which lets a test overlap searches or change the map while one is under way.
 */
import { runFeature } from '@/access/testing';
import { type MockResponses, getPayload } from '@/core/backend/testing';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { insurancesReducer } from '@/policies/model/reducer';
import * as actions from './actions';
import { SearchCriteriaHealth } from './models/filters';
import { requestReducer } from './reducer';
import { getHealthFacilitySpecializedDoctors } from './selectors';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const start = (responses: MockResponses) => {
  const parts = { insurances: insurancesReducer, geolocator: requestReducer };
  const app = runFeature(responses, parts, actionWatcher);
  // A function, because the state must be read anew after each dispatch; a value taken once would
  // go stale.
  return { ...app, geolocator: () => app.getState().geolocator };
};

/**
 * Delays a response on the fake clock: it arrives once a test has moved the clock by `ms`.
 */
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The places share one latitude, so the mocks and checks tell them apart by longitude.
 */
const [turin, milan, rome] = [7.7, 9.2, 12.5].map((lng) => ({ lat: 45, lng }));
const filter = {
  criteria: SearchCriteriaHealth.italy,
  product: { name: 'Salute', type: '17401' },
  nation: '',
  location: milan,
  locationString: 'Milano',
};

test('a search for car shops replaces one that gets no response', async () => {
  const { dispatch, sent, geolocator } = start({
    // Turin's response never comes. If the search for Rome waited for it, the map would load
    // forever.
    GetCarrozzerieByCoordinate: ({ Longitude }) =>
      Longitude === turin.lng ? new Promise(() => {}) : { data: [] },
  });
  dispatch(actions.getCartoolsLoading(turin));
  await advanceTimers();
  dispatch(actions.getCartoolsLoading(rome));
  expect(geolocator().mapLoading).toBe(true);
  await advanceTimers();
  expect(geolocator()).toMatchObject({ cartools: { items: [] }, mapLoading: false });
  // `toBe` compares identity: the result must carry the very object that was dispatched.
  expect(geolocator().cartools?.queryKey).toBe(rome);
  expect(sent[0].headers).toMatchObject({ 'x-Gateway-APIKey': expect.any(String) });
});

test('of two searches for facilities only the last result is stored', async () => {
  const { dispatch, geolocator } = start({ DispatcherBaApp: { data: { Strutture: [] } } });
  // Equal in content but another object, so only identity can show which search the result belongs
  // to.
  const last = { ...filter };
  dispatch(actions.getHealthFacilitiesLoading(milan, filter));
  dispatch(actions.getHealthFacilitiesLoading(milan, last));
  await advanceTimers();
  expect(geolocator().healthFacilities?.queryKey).toBe(last);
  // The result is stored but the markers are not set yet. An empty list of markers ends the
  // loading just as well.
  expect(geolocator().mapLoading).toBe(true);
  dispatch(actions.setSearchServices([]));
  expect(geolocator().mapLoading).toBe(false);
});

// The response is the same in both rows. Its `Distanza` of 2.5 reaches the item only if the search
// was around the customer.
test.each([
  [2.5, 'the customer', actions.getAgenciesLoading(milan, true)],
  [undefined, 'another place', actions.getAgenciesLoading(milan)],
])('the distance is %s after a search around %s', async (distance, _, search) => {
  const place = { CodiceAgenzia: '120', NomeEnte: 'Milano', Distanza: 2.5 };
  const { dispatch, geolocator } = start({ GetAgenziaByCoordECapCRM: { data: [place] } });
  dispatch(search);
  await advanceTimers();
  expect(geolocator().agencies?.items.map((item) => item.distance)).toEqual([distance]);
});

test('a closed map ignores its responses, the next one gets its own', async () => {
  const GetCarrozzerieByCoordinate = () => pause(500).then(() => ({ data: [] }));
  const { dispatch, sent, types } = start({ GetCarrozzerieByCoordinate });
  dispatch(actions.getCartoolsLoading(turin));
  dispatch(actions.getCartoolsLoading(milan));
  // Comes before the clock moves, so no response has arrived yet.
  dispatch(actions.resetGeolocatorDataAction());
  await advanceTimers();
  expect(types()).not.toContain('GET_CARTOOLS_SUCCESS');
  dispatch(actions.getCartoolsLoading(rome));
  await advanceTimers();
  // All three requests were sent: the reset suppresses the results of the first two, not their
  // requests.
  expect(sent.map((call) => getPayload(call).Longitude)).toEqual([turin.lng, milan.lng, rome.lng]);
  // The reset must not stop the watcher for good, so the search for Rome still succeeds.
  expect(types().at(-1)).toBe('GET_CARTOOLS_SUCCESS');
});

test('the map is loading as long as the selected type is searched, whatever the others do', async () => {
  const { dispatch, geolocator } = start({
    GetCarrozzerieByCoordinate: () => pause(500).then(() => ({ data: [] })),
    GetAgenziaByCoordECapCRM: () => pause(1000).then(() => ({ data: [] })),
  });
  dispatch(actions.getCartoolsLoading(turin));
  dispatch(actions.setServicesGeolocator(ServicesGeoLocator.agency));
  dispatch(actions.getAgenciesLoading(turin));
  // After 700 ms the car shops, due at 500, have arrived and the agencies, due at 1000, have not.
  // The selected type is agencies, so the map is still loading.
  await jest.advanceTimersByTimeAsync(700);
  expect(geolocator()).toMatchObject({ cartools: { queryKey: turin }, mapLoading: true });
  // Switching starts no search; it shows the loading state of the type that is now selected. Car
  // shops are done, agencies are not.
  dispatch(actions.setServicesGeolocator(ServicesGeoLocator.carShop));
  expect(geolocator().mapLoading).toBe(false);
  dispatch(actions.setServicesGeolocator(ServicesGeoLocator.agency));
  expect(geolocator().mapLoading).toBe(true);
  // Lets the agencies arrive, which takes another 300 ms, so that nothing is left pending.
  await advanceTimers();
});

test('a search for facilities by a booking does not leave the map beneath loading', async () => {
  const { dispatch, geolocator } = start({ DispatcherBaApp: { data: { Strutture: [] } } });
  // The map shows agents while facilities are searched, so that search must not count as the map's
  // own.
  dispatch(actions.setServicesGeolocator(ServicesGeoLocator.agent));
  dispatch(actions.getHealthFacilitiesLoading(milan, filter));
  await advanceTimers();
  dispatch(actions.resumeSearches());
  expect(geolocator().mapLoading).toBe(false);
});

const agent = { name: 'Roberto Riva', agencyCode: '120' };

// Each row pairs a search with a response it cannot use, such as `{}` for car shops, which come as
// a list, or `[]` for facilities, which come inside `Strutture`.
test.each([
  { ask: actions.getCartoolsLoading(milan), data: {} },
  { ask: actions.getAgenciesLoading(milan), data: {} },
  { ask: actions.getAgentAgencyLoading(agent), data: [] },
  { ask: actions.getHealthFacilitiesLoading(milan, filter), data: [] },
  { ask: actions.getForeignHealthLoading('Francia', filter), data: [] },
  { ask: actions.getHealthFacilitySpecializationsDoctorsLoadingAction('7'), data: [] },
  { ask: actions.getAgentsLoading(), data: {} },
  { ask: actions.getHealthProductsLoading(), data: {} },
])('an invalid response of $ask.type is handled as an error', async ({ ask, data }) => {
  // The mock is registered under the path in the action itself, so a row needs to name no
  // endpoint.
  const { dispatch, types, geolocator } = start({ [ask.apiParams.apiPath]: { data } });
  dispatch(ask);
  await advanceTimers();
  // Relies on the naming of the types: `GET_AGENTS_LOADING` has to end in `GET_AGENTS_ERROR`. A
  // new pair must follow the same pattern.
  expect(types().at(-1)).toBe(ask.type.replace('LOADING', 'ERROR'));
  expect(geolocator().mapLoading).toBe(false);
});

test('doctors stay with their facility, also when those of the next one fail', async () => {
  // Requests to the health network share one path, so the mock tells the facilities apart by their
  // code.
  const DispatcherBaApp = ({ CodStruttura }: Record<string, unknown>) =>
    CodStruttura === 'A'
      ? { data: { DettaglioMediciSottobranca: [{ Branca: 'ORTOPEDIA', Nominativo: [] }] } }
      : { status: 500 };
  const { dispatch, getState } = start({ DispatcherBaApp });
  // The cast is needed because this app holds just two parts of the root state.
  const doctorsOf = (code: string) =>
    getHealthFacilitySpecializedDoctors(getState() as unknown as RootState, code).length;

  // One after the other, so that "B" fails when the doctors of "A" are already stored.
  for (const code of ['A', 'B']) {
    dispatch(actions.getHealthFacilitySpecializationsDoctorsLoadingAction(code));
    await advanceTimers();
  }
  expect([doctorsOf('A'), doctorsOf('B')]).toEqual([1, 0]);
});

test('specializations and doctors are passed to the callback', async () => {
  // Both requests get this response. It contains specializations but no doctors, so the second
  // callback must stay uncalled.
  const { dispatch } = start({ DispatcherBaApp: { data: { Branche: ['ORTOPEDIA'] } } });
  const [specializations, doctors] = [jest.fn(), jest.fn()];
  dispatch(actions.getSpecializations('ort', specializations));
  dispatch(actions.getDoctorsList(doctors, 'Paola'));
  await advanceTimers();
  expect(specializations).toHaveBeenCalledWith(['ORTOPEDIA']);
  expect(doctors).not.toHaveBeenCalled();
});

test('another type starts with an empty map that is not loading, and the other filters stay', () => {
  const { dispatch, geolocator } = start({});
  dispatch(actions.setLiquidationCentersFilter({ ...filter, criteria: 'Luogo', agency: '' }));
  dispatch(actions.setHealthFacilitiesFilter(filter));
  // Leaves a search under way when the type changes, so the new type could wrongly inherit its
  // loading state.
  dispatch(actions.getHealthFacilitiesLoading(milan, filter));
  dispatch(actions.setServicesGeolocator(ServicesGeoLocator.agent));
  expect(geolocator()).toMatchObject({
    services: [],
    mapLoading: false,
    filters: { healthFacilities: filter, liquidationCenters: { criteria: 'Luogo' } },
  });
  // Changing the type kept the filters; this explicit reset clears those of all types.
  dispatch(actions.resetGeolocatorKeyAction('filters'));
  expect(geolocator().filters).toEqual({});
});

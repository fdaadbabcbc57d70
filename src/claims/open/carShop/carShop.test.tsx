/*
 * Tests the car shop part of the claim, from the choice of type to a shop stored in the draft. The
 * page tests render one page with a prepared draft and check the draft or the page opened next.
 * The search tests run the real reducers and watchers against mocked responses under fake timers,
 * so that a test can act while a request is still pending. Their delays matter: geocoding takes
 * 500 ms and, in some tests, the shop search 2000 ms.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { runFeature } from '@/access/testing';
import { type MockResponses, getPayload, respondAfter } from '@/core/backend/testing';
import { AccidentType } from '@/core/kinds/accidentType';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { getTopRoute, navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens, getOpenRoutes } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { mockDevice } from '@/platform/testing';
import { ServiceDetail } from '@/services/detail/ServiceDetail';
import { getCartoolsLoading, setServicesGeolocator } from '@/services/map/actions';
import { requestReducer } from '@/services/map/reducer';
import { actionWatcher } from '@/services/map/watcher';
import { actionWatcher as placesWatcher } from '@/services/places/watcher';
import { Search } from '@/ui/search/Search';
import { CartoolType } from '../models/kinds';
import { OpenAccidentsPages } from '../models/pages';
import { accidentReducer } from '../reducer';
import { renderClaimPage } from '../testing';
import { CartoolDataInputPage } from './CartoolDataInputPage';
import { ChooseCartoolTypePage } from './ChooseCartoolTypePage';
import { OpenAccidentSearchCartool } from './OpenAccidentSearchCartool';

// Replaces the platform's map with test components. Jest hoists these calls above the imports, so
// the factory has to load its module with `requireActual` instead of using an imported name.
jest.mock('@/platform/map/MapView', () => jest.requireActual('@/platform/map/testing'));
jest.mock('@/platform/map/MapMarker', () => jest.requireActual('@/platform/map/testing'));

/**
 * Matches the start of the accessible name and takes the last match, as a label can occur more
 * than once. `getAllByRole` throws if there is none, so the `!` cannot hide a missing button. The
 * name becomes part of a pattern, so special characters in it would need escaping.
 */
const press = (name: string) =>
  fireEvent.click(screen.getAllByRole('button', { name: new RegExp(`^${name}`) }).at(-1)!);

// The same type has to be pressed first, while the data is still there to be kept. `toEqual`
// ignores undefined fields, so it accepts a cleared name and address whether they are removed or
// set to undefined.
test('another type of car shop clears its data, the same type keeps it', () => {
  const cartoolData = { type: CartoolType.trustedCarShop, name: 'Carrozzeria Riva', address: 'Via Verdi 1' };
  const { getDraft } = renderClaimPage(ChooseCartoolTypePage, { cartoolData });
  press('Carrozzeria fiduciaria');
  expect(getDraft().cartoolData).toEqual(cartoolData);
  press('La mia carrozzeria');
  expect(getDraft().cartoolData).toEqual({ type: CartoolType.myCarShop });
});

test.each([
  [AccidentType.me, OpenAccidentsPages.cartoolDataInput, OpenAccidentsPages.cartoolDataSummary],
  [
    AccidentType.meAndCounterpart,
    OpenAccidentsPages.cartoolDataInputCounterpart,
    OpenAccidentsPages.cartoolDataSummaryCounterpart,
  ],
])(
  'for an accident of the type "%s", the car shop pages open the next pages of that type',
  (accidentType, input, summary) => {
    const cartoolData = { type: CartoolType.myCarShop, name: 'Officina Riva', address: 'Via Verdi 1' };
    // Index 0 is the choice page, which must open `input`, and index 1 the input page, which must
    // open `summary`. Comparing the whole list of calls also proves that each page asked for
    // exactly one page.
    [ChooseCartoolTypePage, CartoolDataInputPage].forEach((Page, index) => {
      const { goToNextPage } = renderClaimPage(Page, { accidentType, cartoolData });
      press('Continua');
      expect(goToNextPage.mock.calls).toEqual([[[input, summary][index]]]);
    });
  },
);

/**
 * A car shop in the form the backend sends. The name also serves as its code, so shops with
 * different names have different codes. `ConvenzioneQRT` is '1' for a shop in the network and '0'
 * for one outside it.
 */
const shop = (name: string, ConvenzioneQRT = '1') => ({
  CodAnagraficaAlbo: name,
  RagioneSociale: name,
  ConvenzioneQRT,
  DatiGeolocalizzazione: { Latitudine: 45, Longitudine: 9 },
  DatiIndirizzo: { Via: 'Via Verdi', NumeroCivico: '1', Cap: '20100', Comune: 'Milano', Provincia: 'MI' },
});

/**
 * Longitudes by city. The mocked latitude is 45 for both, so the longitude alone tells which city
 * a request was for.
 */
const cities: Record<string, number> = { Torino: 7.7, Verona: 11 };

/**
 * Opens the search screen on a store with mocked places and the given responses. Suggestions echo
 * the typed text as label and id, which lets the geocoding mock look up the city by `place_id`.
 */
const openSearch = async (responses: MockResponses) => {
  jest.useFakeTimers();
  mockDevice({ position: 'granted' });
  const store = runFeature(
    {
      'autocomplete/json': ({ input }) => ({
        data: { predictions: [{ description: input, place_id: input, terms: [] }] },
      }),
      'details/json': ({ place_id }) =>
        respondAfter(500, {
          data: { result: { geometry: { location: { lat: 45, lng: cities[String(place_id)] } } } },
        }),
      ...responses,
    },
    { geolocator: requestReducer, openAccident: accidentReducer },
    function* () {
      // `yield*` runs the first watcher to its end before the second starts, so this works only as
      // long as the first returns once its listeners are registered.
      yield* actionWatcher();
      yield* placesWatcher();
    },
  );
  // As if the services map were open beneath, showing agencies.
  store.dispatch(setServicesGeolocator(ServicesGeoLocator.agency));
  const cartoolSelected = jest.fn();
  // `Home` and `Error` have no component: the tests look only at their routes and parameters.
  renderScreens({ Home: null, OpenAccidentSearchCartool, Search, ServiceDetail, Error: null }, store);
  act(() => navigateTo(Screens.openAccidentSearchCartool, { cartoolSelected }));
  await act(advanceTimers);
  return { ...store, cartoolSelected };
};

/** Returns before the place has been geocoded. */
const choosePlace = async (name: string, shown = 'Cerca luogo') => {
  // `shown` is the current label of the search button: the placeholder at first, and later the
  // name of the place chosen before.
  press(shown);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: name } });
  // Gives the suggestions time to arrive, since the next line presses one of them.
  await act(() => jest.advanceTimersByTimeAsync(400));
  press(name);
};

// Both pauses hit a different pending request. With 0 ms, Verona is chosen about 400 ms after
// Torino, within the 500 ms of geocoding. With 800 ms it is chosen after about 1200 ms, when
// Torino is geocoded but its shop search, due at 2500 ms, is still running.
test.each([0, 800])('the search uses the last place chosen, even %s ms after another one', async (pause) => {
  // Only Torino yields a shop outside the network. With the filter on, an outdated Torino result
  // would therefore open the error screen, which the check of the open routes would reveal.
  const around = ({ Longitude }: Record<string, unknown>) =>
    Longitude === cities.Torino ? shop('Fuori', '0') : shop('Dentro');
  const { sent } = await openSearch({
    GetCarrozzerieByCoordinate: (params) => respondAfter(2000, { data: [around(params)] }),
  });
  fireEvent.click(screen.getByRole('checkbox'));
  await choosePlace('Torino');
  await act(() => jest.advanceTimersByTimeAsync(pause));
  await choosePlace('Verona', 'Torino');
  await act(advanceTimers);
  expect(getPayload(sent.at(-1)!)).toMatchObject({ Longitude: cities.Verona });
  expect(screen.getByText('Dentro')).toBeTruthy();
  expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentSearchCartool']);
});

test('the filter for the network shows a single error if no shop nearby belongs to it', async () => {
  await openSearch({ GetCarrozzerieByCoordinate: { data: [shop('Fuori', '0')] } });
  fireEvent.click(screen.getByRole('checkbox'));
  press('la tua posizione');
  await act(advanceTimers);
  expect(getTopRoute()?.params).toEqual({ title: 'Non sono presenti carrozzerie convenzionate QRT' });
  // After the error is closed, the timers run once more to show that it does not open again for
  // the same list.
  act(() => navigateBack());
  await act(advanceTimers);
  expect(getOpenRoutes()).toEqual(['Home', 'OpenAccidentSearchCartool']);
});

test('car shops show their distance only after a search around the customer', async () => {
  await openSearch({
    GetCarrozzerieByCoordinate: () => respondAfter(2000, { data: [{ ...shop('Riva'), Distanza: 8.77 }] }),
  });
  press('la tua posizione');
  await act(advanceTimers);
  expect(screen.getByText('8,77 km')).toBeTruthy();
  await choosePlace('Torino');
  // After 1000 ms the place is geocoded, but the new shop search needs 2000 ms from then on, so
  // the old list is still shown and keeps its distances.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // The markers are still those of the first search.
  expect(screen.getByText('8,77 km')).toBeTruthy();
  await act(advanceTimers);
  expect(screen.getByText('Riva')).toBeTruthy();
  // The second response contains the same `Distanza`, so the distance disappears because of the
  // kind of search and not for lack of data.
  expect(screen.queryByText('8,77 km')).toBeNull();
});

test('car shops that the services map beneath has searched are not offered for the claim', async () => {
  const { dispatch, getState } = await openSearch({
    GetCarrozzerieByCoordinate: { data: [shop('Carrozzeria Riva')] },
  });
  // Starts a shop search as the services map would, without setting the claim's search point
  // first.
  act(() => void dispatch(getCartoolsLoading({ lat: 45, lng: 9 })));
  await act(advanceTimers);
  // Proves that the search has finished, so the shop's absence from the screen is not just a
  // result still pending.
  expect(getState().geolocator.cartools?.items).toHaveLength(1);
  expect(screen.queryByText('Carrozzeria Riva')).toBeNull();
});

test('confirming a car shop twice stores it in the claim and continues once', async () => {
  const { getState, cartoolSelected } = await openSearch({
    GetCarrozzerieByCoordinate: { data: [shop('Carrozzeria Riva')] },
  });
  press('la tua posizione');
  await act(advanceTimers);
  fireEvent.click(screen.getByText('Seleziona carrozzeria'));
  // The button is looked up once and clicked twice in a row, before any timer runs, like a quick
  // double tap.
  const confirm = screen.getByRole('button', { name: 'Conferma' });
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await act(advanceTimers);
  expect(getState().openAccident.cartoolData).toEqual({
    type: CartoolType.trustedCarShop,
    name: 'Carrozzeria Riva',
    address: 'Via Verdi 1 20100, Milano (MI)',
  });
  expect(cartoolSelected).toHaveBeenCalledTimes(1);
  // Both the service detail and the search screen are gone.
  expect(getOpenRoutes()).toEqual(['Home']);
});

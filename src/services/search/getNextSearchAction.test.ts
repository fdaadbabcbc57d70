/*
 * Checks which action the map needs next, given what happened before. Each case replays actions
 * through the real reducer and passes the resulting state to `getNextSearchAction`, so the two are
 * tested together without a store or a backend. Objects are shared between actions on purpose,
 * because a query is recognised by identity and not by its contents.
 */
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import * as actions from '../map/actions';
import { SearchCriteriaHealth } from '../map/models/filters';
import { requestReducer } from '../map/reducer';
import { getNextSearchAction } from './getNextSearchAction';

type Action = Parameters<typeof requestReducer>[1];

/**
 * An undefined state makes the reducer supply its initial one, and the given actions are then
 * applied in order. Without arguments the result is that initial state.
 */
const reduce = (...given: Action[]) => given.reduce(requestReducer, requestReducer(undefined, { type: '' }));

/**
 * More than three decimals, so that rounding shows: 45.46421 becomes 45.464 and 9.18951 becomes
 * 9.19.
 */
const home = { lat: 45.46421, lng: 9.18951 };
const rome = { lat: 41.9, lng: 12.5 };
/**
 * Taken from the reducer, not written out: an equal copy passed to a loading action wouldn't match
 * the query key, and the search would start again.
 */
const { selectedLocation } = reduce();
const facilities = {
  criteria: SearchCriteriaHealth.italy,
  product: { name: 'Salute', type: '0001' },
  nation: '',
  location: home,
  locationString: 'Milano',
};
/**
 * Keeps the location in Milan to show that a search abroad goes by the nation alone.
 */
const abroad = { ...facilities, criteria: SearchCriteriaHealth.abroad, nation: 'Francia' };
/**
 * The same object is the filter and the `queryKey` of the result, as the identity check needs.
 */
const agent = { name: 'Marco Sala', agencyCode: '338' };
const { agency, agent: agentKind, carShop, crystalCenter, healthFacilities } = ServicesGeoLocator;
const choose = actions.setServicesGeolocator;

// Each row holds the end of the test name, the actions that come before, and the expected next
// action, where undefined means that there is nothing to do.
test.each<[string, Action[], Action | undefined]>([
  ['around the default place at first', [], actions.getCartoolsLoading(selectedLocation)],
  [
    'around the customers once their position is known',
    [actions.setUserLocation(home)],
    actions.getCartoolsLoading(home, true),
  ],
  [
    'no place twice, even after an error',
    [actions.getCartoolsLoading(selectedLocation), actions.getCartoolsError()],
    undefined,
  ],
  [
    'a refused one again once the map is back in front',
    [actions.getCartoolsLoading(selectedLocation), actions.getCartoolsError(), actions.resumeSearches()],
    actions.getCartoolsLoading(selectedLocation),
  ],
  [
    'a refused one again once its kind is chosen again',
    [
      actions.getCartoolsLoading(selectedLocation),
      actions.getCartoolsError(),
      choose(agency),
      choose(carShop),
    ],
    actions.getCartoolsLoading(selectedLocation),
  ],
  [
    'a rejected one again when the customer asks for their location',
    [
      actions.setUserLocation(home),
      actions.getCartoolsLoading(home),
      actions.getCartoolsError(),
      actions.setCartoolsFilter({ location: { ...home }, locationString: '' }),
    ],
    actions.getCartoolsLoading(home, true),
  ],
  [
    'another place than that of the customers',
    [actions.setUserLocation(home), actions.setCartoolsFilter({ location: rome, locationString: 'Roma' })],
    actions.getCartoolsLoading(rome),
  ],
  [
    'nothing anew while the search runs on',
    [actions.getCartoolsLoading(selectedLocation), actions.resumeSearches()],
    undefined,
  ],
  ['agencies', [choose(agency)], actions.getAgenciesLoading(selectedLocation)],
  ['no repair chains', [choose(crystalCenter)], undefined],
  ['no facility without a filter', [choose(healthFacilities)], undefined],
  [
    'facilities around a rounded point',
    [choose(healthFacilities), actions.setHealthFacilitiesFilter(facilities)],
    actions.getHealthFacilitiesLoading({ lat: 45.464, lng: 9.19 }, facilities),
  ],
  [
    'facilities of a nation',
    [choose(healthFacilities), actions.setHealthFacilitiesFilter(abroad)],
    actions.getForeignHealthLoading('Francia', abroad),
  ],
  ['an agent', [choose(agentKind), actions.setAgentsFilter(agent)], actions.getAgentAgencyLoading(agent)],
  [
    'the agent anew whenever the map is back in front',
    [
      choose(agentKind),
      actions.setAgentsFilter(agent),
      actions.getAgentAgencyLoading(agent),
      actions.getAgentAgencySuccess({ items: [], queryKey: agent }),
      actions.resumeSearches(),
    ],
    actions.getAgentAgencyLoading(agent),
  ],
])('the map searches %s', (_, before, next) => {
  expect(getNextSearchAction(reduce(...before))).toEqual(next);
});

test('the markers of a result are set once, and again after loading the doctors of a facility', () => {
  // The key is the very object that is set as the user's position, so the result counts as the
  // current one.
  const found = { items: [], queryKey: home };
  const loaded = [actions.setUserLocation(home), actions.getCartoolsSuccess(found)];
  const publish = actions.setSearchServices(found.items);
  expect(getNextSearchAction(reduce(...loaded))).toEqual(publish);
  // The markers are now the same array as the items of the result, so nothing is left to do.
  expect(getNextSearchAction(reduce(...loaded, publish))).toBeUndefined();

  const doctors = actions.getHealthFacilitySpecializationsDoctorsLoadingAction('7');
  expect(getNextSearchAction(reduce(...loaded, publish, doctors))).toEqual(publish);
  // Equal coordinates in a new object are a new query, so a search starts although a result for
  // the same point exists.
  expect(getNextSearchAction(reduce(...loaded, actions.setUserLocation({ ...home })))).toMatchObject({
    type: 'GET_CARTOOLS_LOADING',
  });
});

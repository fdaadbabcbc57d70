import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { authInitialState } from '@/access/state';
import type { RouteParams } from '@/core/navigation/routeParams';
import { mockStore } from '@/core/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { servicesInitialState } from '@/services/catalogue/state';
import { TowTruckPlates } from './TowTruckPlates';

jest.mock('@/platform/thirdParty/analytics');

const Stack = createStackNavigator<Pick<RouteParams, 'TowTruckPlates'>>();

const open = (insurancePlates?: string[], towTruckPlates?: string[], state = {}) => {
  const { actions, wrapper } = mockStore({
    auth: authInitialState,
    services: { ...servicesInitialState, model: towTruckPlates && { towTruckPlates } },
    ...state,
  });
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen initialParams={insurancePlates && { insurancePlates }} name="TowTruckPlates">
          {({ route: { key, params } }) => <TowTruckPlates route={{ key, params }} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
  return actions;
};

test.each([
  ['the cars of the policy', ['A', 'B'], ['C'], ['A', 'B']],
  ['no car for a policy without cars', [], ['C'], []],
  ['all cars without a policy', undefined, ['C', 'C'], ['C', 'C']],
  ['no car until the services are loaded', undefined, undefined, []],
])('the list shows %s', (_, ofPolicy, ofServices, shown) => {
  open(ofPolicy, ofServices);
  const names = screen.getAllByRole('button').map(({ textContent }) => textContent);
  expect(names.filter(Boolean)).toEqual(shown);
});

test('the car that is pressed gets the tow truck', () => {
  const actions = open(['A', 'B']);
  fireEvent.click(screen.getByText('B'));
  expect(logEvent).toHaveBeenCalledWith('rovix24_trova_carroattrezzi');
  expect(actions).toMatchObject([{ type: 'ENCRYPT_AND_OPEN_LOADING', payload: { data: { targa: 'B' } } }]);
});

test.each([
  ['services', { services: { ...servicesInitialState, load: false, error: true } }, 'GET_SERVICES_LOADING'],
  [
    'customer record',
    { auth: { ...authInitialState, load: false, error: true } },
    'GET_USER_BY_CODE_USER_LOADING',
  ],
])('when the %s failed to load, the list of cars can be retried', (_, state, type) => {
  const actions = open(undefined, undefined, state);
  fireEvent.click(screen.getByText('Riprova'));
  expect(actions).toMatchObject([{ type }]);
});

import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { getTopRoute, isOnTop, navigateBack, navigateTo, openOver, setNavigator } from './navigator';
import { Screens } from './screens';

const Root = createStackNavigator();
const Push = createStackNavigator();
const Tabs = createStackNavigator();

const Empty = () => null;

const TabsStack = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Home" component={Empty} />
    <Tabs.Screen name="Menu" component={Empty} />
  </Tabs.Navigator>
);

const PushStack = () => (
  <Push.Navigator>
    <Push.Screen name="Home" component={TabsStack} />
    <Push.Screen name="Insurance" component={Empty} />
    <Push.Screen name="Archive" component={Empty} />
  </Push.Navigator>
);

let routes: () => string[];

beforeEach(() => {
  render(
    <NavigationContainer
      navigationInChildEnabled
      onUnhandledAction={() => {}}
      ref={(container) => {
        setNavigator(container as Parameters<typeof setNavigator>[0]);
        routes = () => {
          const opened = container!.getRootState()!.routes;
          return [...opened, ...(opened[0].state?.routes ?? [])].map(({ name }) => name);
        };
      }}
    >
      <Root.Navigator>
        <Root.Screen name="Main" component={PushStack} />
        <Root.Screen name="LoadingModal" component={Empty} />
        <Root.Screen name="Error" component={Empty} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

const go = (...moves: (() => void)[]) => moves.forEach((move) => act(move));

test('navigating returns to an open route in a parent or a mounted child and merges its parameters', () => {
  const openInsurance = (params: object) => () => navigateTo(Screens.insurance, params as never);
  go(
    openInsurance({ id: '1' }),
    () => navigateTo(Screens.archive),
    () => navigateTo(Screens.error),
    openInsurance({ isActive: true }),
  );
  expect(routes()).toEqual(['Main', 'Home', 'Insurance']);
  expect(getTopRoute()).toMatchObject({ name: 'Insurance', params: { id: '1', isActive: true } });

  go(() => navigateTo(Screens.menu));
  expect(routes()).toEqual(['Main', 'Home']);
  expect(isOnTop(Screens.menu)).toBe(true);
});

test('a route is closed under what has come over it, and only once', () => {
  let close = () => {};
  go(
    () => (close = openOver(Screens.loadingModal)),
    () => navigateTo(Screens.error),
    () => close(),
  );
  expect(routes()).toEqual(['Main', 'Error', 'Home']);
  go(() => close());
  expect(routes()).toEqual(['Main', 'Error', 'Home']);
});

test('going back pops as many routes as asked for, never the last', () => {
  go(
    () => navigateTo(Screens.insurance),
    () => navigateTo(Screens.archive),
    () => navigateBack(2),
    () => navigateBack(),
  );
  expect(routes()).toEqual(['Main', 'Home']);
});

test('a name that no mounted navigator knows changes nothing', () => {
  go(() => navigateTo(Screens.chart));
  expect(routes()).toEqual(['Main', 'Home']);
});

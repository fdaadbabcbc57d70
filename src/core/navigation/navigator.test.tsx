import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import {
  closeScreens,
  getTopRoute,
  isOnTop,
  isOpen,
  navigateBack,
  navigateTo,
  onNavigate,
  pushScreen,
  openOnTop,
  returnToForm,
  setNavigator,
} from './navigator';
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

const isActive = { isActive: true } as never;

test.each([
  ['gets the new parameters', () => navigateTo(Screens.insurance, isActive), isActive],
  [
    'keeps its parameters if there are no new ones',
    () => navigateTo(Screens.insurance, undefined as never),
    { id: '1' },
  ],
  ['keeps them as the form of a summary', () => returnToForm(Screens.insurance), { id: '1' }],
])(
  'navigating to a route that is open in a parent or mounted child navigator returns to it, and it %s',
  (_, comeBack, params) => {
    go(
      () => navigateTo(Screens.insurance, { id: '1' } as never),
      () => navigateTo(Screens.archive),
      () => navigateTo(Screens.error),
      comeBack,
    );
    expect(routes()).toEqual(['Main', 'Home', 'Insurance']);
    expect(getTopRoute()?.params).toEqual(params);

    go(() => navigateTo(Screens.menu));
    expect(routes()).toEqual(['Main', 'Home']);
    expect(isOnTop(Screens.menu)).toBe(true);
  },
);

test('a second error modal opens above the first with its own parameters, unless they are identical', () => {
  const expired = { title: 'Sessione scaduta', doLogoutOnClick: true };
  go(
    () => navigateTo(Screens.error, expired),
    () => navigateTo(Screens.error, { ...expired }),
    () => navigateTo(Screens.error),
    () => navigateTo(Screens.error),
  );
  expect(routes()).toEqual(['Main', 'Error', 'Error', 'Home']);
  expect(getTopRoute()?.params).toBeUndefined();
  go(() => navigateBack());
  expect(getTopRoute()?.params).toEqual(expired);
});

test('closeScreens closes screens in all stacks and keeps those opened above them', () => {
  go(
    () => navigateTo(Screens.insurance, { id: '1' }),
    () => navigateTo(Screens.archive),
    () => navigateTo(Screens.loadingModal),
    () => navigateTo(Screens.error),
    () => closeScreens(Screens.archive, Screens.loadingModal),
  );
  expect(routes()).toEqual(['Main', 'Error', 'Home', 'Insurance']);
  expect([Screens.insurance, Screens.archive].map(isOpen)).toEqual([true, false]);
});

test('the function returned by pushScreen closes a covered route, and only once', () => {
  let close = () => {};
  go(
    () => (close = pushScreen(Screens.loadingModal)),
    () => navigateTo(Screens.error),
    () => close(),
  );
  expect(routes()).toEqual(['Main', 'Error', 'Home']);
  go(() => close());
  expect(routes()).toEqual(['Main', 'Error', 'Home']);
});

test('openOnTop opens a screen once, even if the same screen is open further down', () => {
  const choose = () => openOnTop(Screens.archive);
  go(
    () => navigateTo(Screens.archive),
    () => pushScreen(Screens.insurance, { id: '1' }),
    choose,
    choose,
  );
  expect(routes()).toEqual(['Main', 'Home', 'Archive', 'Insurance', 'Archive']);
});

test('navigateBack pops the given number of routes, but never the last one', () => {
  go(
    () => navigateTo(Screens.insurance, { id: '1' }),
    () => navigateTo(Screens.archive),
    () => navigateBack(2),
    () => navigateBack(),
  );
  expect(routes()).toEqual(['Main', 'Home']);
});

test('only a navigation by name that opens a screen, or returns to one, is reported', () => {
  const reported = jest.fn();
  const stop = onNavigate(() => reported(getTopRoute()?.name));
  go(
    () => navigateTo(Screens.insurance, { id: '1' }),
    () => navigateTo(Screens.main),
    () => navigateTo(Screens.archive),
    () => navigateBack(),
    () => navigateTo(Screens.menu),
  );
  stop();
  expect(reported.mock.calls.flat()).toEqual(['Insurance', 'Archive', 'Menu']);
});

test('navigating to a route that is not mounted changes nothing', () => {
  go(() => navigateTo(Screens.chart));
  expect(routes()).toEqual(['Main', 'Home']);
});

import { inspect } from 'node:util';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { postLoginSuccess } from '@/access/actions/login';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { getOpenRoutes, setTestNavigator, swipeBack } from '@/core/navigation/testing';
import { isTouchable } from '@/ui/press/testing';
import { Text } from '@/ui/text/Text';
import { openApp, press, advanceTimers, getCurrentScreen } from '../testing';
import { tabs } from '../tabs/tabs';
import { stackLayouts } from './layouts';
import { screens } from './screens';

const signIn = async () => {
  const { dispatch } = await openApp({});
  await act(async () => dispatch(postLoginSuccess('id', 'Bearer', 'a', 'r', 'e', 'p', false)));
  await advanceTimers();
};

const open = (name: 'Archive' | 'InsuranceNotes' | 'Home' | 'Menu') => act(async () => navigateTo(name));

let isBroken = false;

const Fragile = () => {
  if (isBroken) throw new Error('Anna Bianchi');
  return <Text>drawn</Text>;
};

describe('a screen that throws while rendering', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();

  beforeEach(() => {
    isBroken = true;
    Object.assign(globalThis, { __DEV__: false });
  });

  afterEach(() => {
    isBroken = false;
    Object.assign(globalThis, { __DEV__: true });
    expect(inspect(log.mock.calls)).not.toContain('Anna Bianchi');
  });

  test.each(['Archive', 'InsuranceNotes'] as const)('%s can be retried or closed', async (name) => {
    screens[name] = Fragile;
    await signIn();
    await open(name);
    await press('Riprova');
    expect(screen.queryByText('drawn')).toBeNull();
    isBroken = false;
    await press('Riprova');
    screen.getByText('drawn');

    await open('Home');
    isBroken = true;
    await open(name);
    await press('Indietro');
    expect(getCurrentScreen()).toBe('Home');
  });

  test('the first screen does not affect the other tabs, and offers a logout', async () => {
    tabs[0].screen = Fragile;
    await signIn();
    await press('Menu');
    screen.getByText('Preventivatore');
    await press('Home');
    await press('Esci');
    expect(getCurrentScreen()).toBe('Login');
  });
});

test('a page ignores touches for a moment after it opens or returns; the tab bar reacts at once', async () => {
  await signIn();
  const page = () => isTouchable(screen.getByText('Preventivatore'));
  const bar = () => isTouchable(screen.getAllByText('Menu').at(-1)!);

  const expectSettling = async (covered: () => boolean) => {
    expect(covered()).toBe(false);
    await advanceTimers(400);
    expect(covered()).toBe(true);
  };

  await open('Menu');
  await open('Home');
  await advanceTimers(400);
  await open('Menu');
  expect(bar()).toBe(true);
  await expectSettling(page);

  await open('Archive');
  await expectSettling(() => isTouchable(screen.getByLabelText('Indietro')));
  await act(async () => navigateBack());
  await expectSettling(bar);
});

test('a form swiped away while it is being sent stays open under the loading modal', () => {
  const Stack = createStackNavigator();
  const names = ['Login', 'EmailRegistration', 'LoadingModal'] as const;
  render(
    <NavigationContainer ref={setTestNavigator}>
      <Stack.Navigator {...stackLayouts}>
        {names.map((name) => (
          <Stack.Screen key={name} component={() => null} name={name} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigateTo('EmailRegistration'));
  act(() => navigateTo('LoadingModal'));
  act(() => swipeBack('EmailRegistration'));
  expect(getOpenRoutes()).toEqual(names);

  act(() => navigateBack());
  act(() => swipeBack());
  expect(getOpenRoutes()).toEqual(['Login']);
});

import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { tryGoBack, navigateBack, navigateTo } from './navigator';
import { Screens } from './screens';
import { setTestNavigator } from './testing';
import { useOnScreenRemoved } from './useOnScreenRemoved';

const Root = createStackNavigator();
const Push = createStackNavigator();

let steps: string[] = [];
let logOut: () => void;

const Empty = () => null;
const Insurance = () => {
  useOnScreenRemoved(() => steps.push('left'));
  useEffect(() => () => void steps.push('unmounted'), []);
  return null;
};

/** The transition used on phones. */
const moving = { animation: 'slide_from_right' } as const;

const PushStack = () => (
  <Push.Navigator screenOptions={moving}>
    <Push.Screen component={Empty} name="Home" />
    <Push.Screen component={Insurance} name="Insurance" />
    <Push.Screen component={Empty} name="Archive" />
  </Push.Navigator>
);

const App = ({ isInside = true }) => (
  <NavigationContainer navigationInChildEnabled ref={setTestNavigator}>
    <Root.Navigator screenOptions={moving}>
      {isInside ? (
        <Root.Screen component={PushStack} name="Main" />
      ) : (
        <Root.Screen component={Empty} name="Login" />
      )}
      <Root.Screen component={Empty} name="Error" navigationKey={String(isInside)} />
    </Root.Navigator>
  </NavigationContainer>
);

test.each<[string, (() => void)[]]>([
  [
    'by navigating back, after another screen covered it',
    [() => navigateTo(Screens.archive), tryGoBack, () => navigateBack()],
  ],
  [
    'by navigating from a modal to a screen below it',
    [() => navigateTo(Screens.error), () => navigateTo(Screens.home)],
  ],
  ['by a logout', [() => logOut()]],
])('the callback runs before the screen unmounts, if the screen is closed %s', (_, moves) => {
  steps = [];
  const app = render(<App />);
  logOut = () => app.rerender(<App isInside={false} />);
  act(() => navigateTo(Screens.insurance, { id: '1' }));
  moves.forEach((move) => {
    expect(steps).toEqual([]);
    act(move);
  });
  expect(steps).toEqual(['left']);

  app.unmount();
  expect(steps).toEqual(['left', 'unmounted']);
});

test('without a navigator, the callback runs on unmount', () => {
  steps = [];
  render(<Insurance />).unmount();
  expect(steps).toEqual(['left', 'unmounted']);
});

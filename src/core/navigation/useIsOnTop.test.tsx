import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { navigateTo } from './navigator';
import { Screens } from './screens';
import { setTestNavigator } from './testing';
import { useIsOnTop } from './useIsOnTop';

const Outer = createStackNavigator();
const Inner = createStackNavigator();

const Home = () => (useIsOnTop() ? 'on top' : 'covered');

const Service = () => {
  useEffect(() => void navigateTo(Screens.infoTowTrucker), []);
  return null;
};

const Explanation = () => null;

const Pages = () => (
  <Inner.Navigator>
    <Inner.Screen component={Home} name="Home" />
    <Inner.Screen component={Service} name="TowTruckPlates" />
  </Inner.Navigator>
);

test('a screen is covered if the next one opens a modal at once', () => {
  render(
    <NavigationContainer ref={setTestNavigator}>
      <Outer.Navigator>
        <Outer.Screen component={Pages} name="Pages" />
        <Outer.Screen component={Explanation} name="InfoTowTrucker" />
      </Outer.Navigator>
    </NavigationContainer>,
  );
  expect(screen.queryByText('on top')).not.toBeNull();
  act(() => navigateTo(Screens.towTruckPlates));
  expect(screen.queryByText('on top')).toBeNull();
});

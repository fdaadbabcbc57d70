import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { setNavigator } from './navigator';

export type TestScreens = Record<string, ComponentType<any> | null>;

interface Props {
  ref: typeof setNavigator;
  screens: TestScreens;
}

const Stack = createStackNavigator();
const Empty = () => null;

/** For tests: a stack with these screens, the first one open. `null` stands for an empty screen. */
export const TestStack = ({ ref, screens }: Props) => (
  <NavigationContainer ref={ref}>
    <Stack.Navigator>
      {Object.entries(screens).map(([name, Screen]) => (
        <Stack.Screen component={Screen ?? Empty} key={name} name={name} />
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);

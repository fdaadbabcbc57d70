import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { useRetryLoadsOnReconnect } from '@/access/loads/useRetryLoads';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { usePendingLink } from '../deepLinks';
import { TabsStack } from '../tabs/TabsStack';
import { fullScreen } from './headers';
import { stackLayouts } from './layouts';
import { getHeaders } from './pushHeaders';
import { pushRoutes, type RouteName } from './routes';
import { screens } from './screens';

const Stack = createStackNavigator();
const routes = Object.keys(pushRoutes) as (keyof typeof pushRoutes & RouteName)[];

/** The tabs, and the full screens that open over them. */
export const PushStack = () => {
  const headers = getHeaders(useFluidLayout().isTabletView);
  usePendingLink();
  useRetryLoadsOnReconnect();

  return (
    <Stack.Navigator {...stackLayouts} screenOptions={fullScreen}>
      <Stack.Screen name="Home" component={TabsStack} options={headers.none} />
      {routes.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name] as ComponentType}
          options={headers[pushRoutes[name]]}
        />
      ))}
    </Stack.Navigator>
  );
};

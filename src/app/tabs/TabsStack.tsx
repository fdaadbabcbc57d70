import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { tabLayouts } from '../stacks/layouts';
import { CustomTabBar } from './CustomTabBar';
import { tabs } from './tabs';

const Tab = createBottomTabNavigator();

export const TabsStack = () => (
  <Tab.Navigator
    {...tabLayouts}
    screenOptions={{ headerShown: false }}
    tabBar={(props) => <CustomTabBar {...props} />}
  >
    {tabs.map(({ name, title, screen }) => (
      <Tab.Screen key={name} name={name} component={screen} options={{ title }} />
    ))}
  </Tab.Navigator>
);

import { createStackNavigator } from '@react-navigation/stack';
import { LoginScreen } from '@/access/login/LoginScreen';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { fullScreen, getGreyHeader, getLoginHeader } from './headers';
import { lazyRoutes } from './lazy';
import { loginStackLayouts } from './layouts';
import { getModalFadeOptions } from './modalOptions';
import { loginRoutes } from './routes';

const Stack = createStackNavigator();
const routes = lazyRoutes(loginRoutes);

/** Login, recovery, sign-up and mfa. */
export const LoginStack = () => {
  const { isTabletView } = useFluidLayout();
  const options = {
    login: getLoginHeader(),
    grey: getGreyHeader(),
    fade: { ...getModalFadeOptions(isTabletView), headerShown: false },
  };

  return (
    <Stack.Navigator {...loginStackLayouts} screenOptions={fullScreen}>
      <Stack.Screen name="Login" component={LoginScreen} options={{ headerShown: false }} />
      {routes.map(({ name, look, component }) => (
        <Stack.Screen key={name} name={name} component={component} options={options[look]} />
      ))}
    </Stack.Navigator>
  );
};

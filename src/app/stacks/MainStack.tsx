import { createStackNavigator } from '@react-navigation/stack';
import { isSignedIn } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { useFontScale } from '../gate/useFontScale';
import { useTokenExpired } from '../gate/useTokenExpired';
import { lazyScreen, lazyRoutes } from './lazy';
import { loginStackLayouts } from './layouts';
import { LoginStack } from './LoginStack';
import { getModalFadeOptions, getModalNormalOptions, modal } from './modalOptions';
import { loggedOutModals, signedInModals } from './routes';

const Stack = createStackNavigator();
const PushStack = lazyScreen((screens) => screens.PushStack);
const loggedOut = lazyRoutes(loggedOutModals);
const signedIn = lazyRoutes(signedInModals);

/**
 * With an animation, the signed-in screens would stay mounted after a logout, find the store empty and reload
 * everything.
 */
const withoutAnimation = { animation: 'none' } as const;

export const MainStack = () => {
  useFontScale();
  useTokenExpired();
  const { isTabletView } = useFluidLayout();
  const isInside = useAppSelector(isSignedIn);
  const options = {
    fade: getModalFadeOptions(isTabletView),
    normal: getModalNormalOptions(isTabletView),
    slide: {},
  };

  return (
    <Stack.Navigator {...loginStackLayouts} screenOptions={modal}>
      {isInside ? (
        <Stack.Screen name="Main" component={PushStack} />
      ) : (
        <Stack.Screen name="Login" component={LoginStack} options={withoutAnimation} />
      )}
      {(isInside ? signedIn : loggedOut).map(({ name, look, component }) => (
        <Stack.Screen
          key={name}
          navigationKey={String(isInside)}
          name={name}
          component={component}
          options={options[look]}
        />
      ))}
    </Stack.Navigator>
  );
};

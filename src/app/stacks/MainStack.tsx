import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { getIsReviewUser, getMfaAuth } from '@/access/selectors';
import { isLusentaBuild } from '@/core/configuration/native';
import { getUseMockData } from '@/core/demo/selectors';
import { getToken } from '@/core/session';
import { type RootState, useAppSelector } from '@/core/state';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { useFontScale } from '@/app/gate/useFontScale';
import { useTokenExpired } from '../gate/useTokenExpired';
import { fullScreen } from './headers';
import { later, laterRoutes } from './later';
import { LoginStack } from './LoginStack';
import { getModalFadeOptions, getModalNormalOptions } from './modalOptions';
import { loggedOutModals, signedInModals } from './routes';

const Stack = createStackNavigator();
const PushStack = later((screens) => screens.PushStack);
const loggedOut = laterRoutes(loggedOutModals);
const signedIn = laterRoutes(signedInModals);

/** The second company lets nobody in before the SMS code, but for demos and the stores' reviewers. */
export const isSignedIn = (state: RootState) => {
  const needsSecondFactor = isLusentaBuild() && !getIsReviewUser(state) && !getUseMockData(state);
  return Boolean(getToken(state)) && (!needsSecondFactor || getMfaAuth(state));
};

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
    <Stack.Navigator
      screenOptions={{
        ...fullScreen,
        ...TransitionPresets.ModalSlideFromBottomIOS,
        presentation: 'transparentModal',
        headerShown: false,
      }}
    >
      {isInside ? (
        <Stack.Screen name="Main" component={PushStack} />
      ) : (
        <Stack.Screen name="Login" component={LoginStack} />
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

import { type NavigationState, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { AccessEvents } from '@/core/analytics/user';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { isDemoLogin } from '@/core/validators/agents';
import { isValidEmail } from '@/core/validators/contacts';
import { onAppState, onForeground } from '@/platform/lifecycle/appState';
import { postLoginLoading } from '../actions/login';
import { useBiometrics } from '../biometrics/useBiometrics';
import {
  getAuthError,
  getInLogout,
  getLoadLogin,
  getLoadLoginUrl,
  getMfaIsEnabledFromRemote,
} from '../selectors';
import { getErrorMessageOnLogin } from './loginErrors';

export const useLoginFacade = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<{ getState: () => NavigationState }>();
  const { biometryType, biometryImage, readBiometrics } = useBiometrics();
  const [fields, setFields] = useState({ email: '', password: '' });
  const isReading = useRef(false);

  const loadLoginUrl = useAppSelector(getLoadLoginUrl);
  const loadLogin = useAppSelector(getLoadLogin);
  const inLogout = useAppSelector(getInLogout);
  const error = useAppSelector(getAuthError);
  const mfa = useAppSelector(getMfaIsEnabledFromRemote);

  const signIn = (username: string, password: string) =>
    dispatch(postLoginLoading({ username, password, mfa }));

  /** The demo login works even if the backend is down. */
  const canSignIn =
    isDemoLogin(fields.email, fields.password) ||
    (isValidEmail(fields.email) && fields.password !== '' && !error);

  const isLoading = loadLoginUrl || loadLogin;

  const onPressConfirm = () => {
    // The keyboard's Enter key also submits while the button is disabled or covered by the spinner.
    if (isLoading || !canSignIn) return;
    Keyboard.dismiss();
    Analytics.user.onPressEvent(AccessEvents.login);
    signIn(fields.email, fields.password);
  };

  /** Opens one biometric prompt at a time. */
  const onBiometricsPress = () => {
    if (isReading.current) return;
    isReading.current = true;
    void readBiometrics().then((pair) => {
      isReading.current = false;
      if (!pair) return;
      setFields({ email: pair.username, password: pair.password });
      signIn(pair.username, pair.password);
    });
  };

  const begin = useEffectEvent(() => {
    // A sign-up or recovery screen is open: show neither the error nor the biometric prompt over it.
    if (navigation.getState().index > 0) return;
    if (error) navigateTo(Screens.error, { title: getErrorMessageOnLogin() });
    else if (!isLoading && !inLogout) onBiometricsPress();
  });

  // Android may not report the end of a prompt that closed when the customer left the app.
  useEffect(() => onAppState((state) => state === 'active' && (isReading.current = false)), []);

  useEffect(() => onForeground(() => begin()), [error, loadLoginUrl, inLogout, mfa]);

  return {
    ...fields,
    biometryType,
    biometryImage,
    error,
    isLoading,
    isSignInDisabled: !canSignIn,
    onChangeText: (field: keyof typeof fields, value: string) =>
      setFields((typed) => ({ ...typed, [field]: value })),
    onPressConfirm,
    onBiometricsPress,
  };
};

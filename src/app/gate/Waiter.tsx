import { type PropsWithChildren, useEffect } from 'react';
import { setMfaIsEnabledFromRemote } from '@/access/actions/secondFactor';
import { afterDrawing } from '@/core/afterDrawing';
import { Analytics } from '@/core/analytics/analytics';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { getUseMockData } from '@/core/demo/selectors';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { onAppState } from '@/platform/appState';
import { checkVersion, handleAppStateChange } from './checkVersion';
import { stopForMaintenance } from './stopForMaintenance';
import { TestText } from './TestText';

/** Draws the app at once, and stops it where the remote configuration says so. */
export const Waiter = ({ children }: PropsWithChildren) => {
  const dispatch = useAppDispatch();
  const { configValues, fetchAndActivate, mfaIsEnabled } = useRemoteConfig();
  const { avvio_app: start, build_version: latest } = configValues;
  const isDemo = useAppSelector(getUseMockData);
  useAppSelector(({ _persist }) => _persist?.rehydrated);

  useEffect(() => {
    afterDrawing(() => {
      Analytics.navigation.setScreen(Screens.login);
      fetchAndActivate();
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each start of the app
  }, []);

  // After every drawing, on purpose: a customer who got past the alert meets it again.
  useEffect(() => {
    if (start === 'disabled') stopForMaintenance();
    else checkVersion(latest);
  });

  useEffect(() => onAppState((state) => handleAppStateChange(state, latest)), [latest]);

  useEffect(() => {
    dispatch(setMfaIsEnabledFromRemote(mfaIsEnabled));
  }, [dispatch, mfaIsEnabled]);

  return (
    <>
      {children}
      {isDemo && <TestText />}
    </>
  );
};

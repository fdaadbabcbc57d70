import { type PropsWithChildren, useEffect } from 'react';
import { setMfaIsEnabledFromRemote } from '@/access/actions/secondFactor';
import { afterNextPaint } from '@/core/afterNextPaint';
import { Analytics } from '@/core/analytics/analytics';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { getUseMockData } from '@/core/demo/selectors';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { onAppState } from '@/platform/lifecycle/appState';
import { checkVersion, handleAppStateChange } from './checkVersion';
import { showMaintenanceAlert, showMaintenanceAlertAgain } from './showMaintenanceAlert';
import { TestText } from './TestText';

/**
 * Renders the app at once. Covers it with an alert if the remote configuration reports maintenance or a newer
 * build.
 */
export const Waiter = ({ children }: PropsWithChildren) => {
  const dispatch = useAppDispatch();
  const { configValues, fetchAndActivate, mfaIsEnabled } = useRemoteConfig();
  const { avvio_app: start, build_version: latest } = configValues;
  const isDemo = useAppSelector(getUseMockData);
  useAppSelector(({ _persist }) => _persist?.rehydrated);

  useEffect(() => {
    reloadActiveValues();
    afterNextPaint(() => {
      Analytics.navigation.setScreen(Screens.login);
      fetchAndActivate();
    });
  }, [fetchAndActivate]);

  // No dependencies on purpose: if the customer gets past the alert, the next render shows it again.
  useEffect(() => {
    if (start === 'disabled') showMaintenanceAlert();
    else checkVersion(latest);
  });

  useEffect(
    () =>
      onAppState((state) => {
        if (start !== 'disabled') return handleAppStateChange(state, latest);
        if (state !== 'active') return;
        showMaintenanceAlertAgain();
        // The maintenance may be over.
        fetchAndActivate();
      }),
    [start, latest, fetchAndActivate],
  );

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

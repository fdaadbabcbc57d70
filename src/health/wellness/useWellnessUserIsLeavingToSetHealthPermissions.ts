import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/core/state';
import { onAppState } from '@/platform/lifecycle/appState';
import { setWellnessIsEnabledAction } from './actions';
import { hasSteps } from './canReadSteps';
import { HealthFacade } from './healthFacade';

const { getDidAskAuthorization, authorize, openApp } = HealthFacade.build();

/** Milliseconds that the phone may take to open its health app. */
const APP_OPEN_TIMEOUT = 3000;

/** Undefined if permission was never requested or is denied. */
const checkSteps = async () =>
  (await getDidAskAuthorization()) && (await authorize()) ? hasSteps() : undefined;

/** Opens the phone's health app, and checks the permission again when the customer comes back. */
export const useWellnessUserIsLeavingToSetHealthPermissions = () => {
  const dispatch = useAppDispatch();
  const place = useRef<'here' | 'leaving' | 'away'>('here');
  const [isCheckingWellnessPermissions, setIsChecking] = useState(false);

  useEffect(() => {
    let isSignedIn = true;

    const check = async () => {
      const isEnabled = await checkSteps().catch(() => undefined);
      if (!isSignedIn) return;
      if (isEnabled !== undefined) dispatch(setWellnessIsEnabledAction(isEnabled));
      setIsChecking(false);
    };

    const unsubscribe = onAppState((state) => {
      if (place.current === 'here') return;
      const isAway = state === 'inactive' || state === 'background';
      place.current = isAway ? 'away' : 'here';
      if (!isAway) void check();
    });
    return () => {
      isSignedIn = false;
      unsubscribe();
    };
  }, [dispatch]);

  /** Pass this as `onWellnessActivationFailed`. */
  const leaveToSetPermissions = () => {
    const cancelLeaving = () => {
      if (place.current !== 'leaving') return;
      place.current = 'here';
      setIsChecking(false);
    };
    place.current = 'leaving';
    setIsChecking(true);
    openApp().then(() => setTimeout(cancelLeaving, APP_OPEN_TIMEOUT), cancelLeaving);
  };

  return { isCheckingWellnessPermissions, leaveToSetPermissions };
};

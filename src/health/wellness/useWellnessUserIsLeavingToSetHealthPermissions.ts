import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/core/state';
import { onAppState } from '@/platform/appState';
import { setWellnessIsEnabledAction } from './actions';
import { HealthFacade } from './healthFacade';

const { getDidAskAuthorization, authorize, readData, openApp } = HealthFacade.build();

/** How long a phone may take to open its health app. */
const APP_OPEN_TIMEOUT = 3000;

/** Nothing where the customer was never asked, or refuses. */
const readStepsOfLastDay = async () => {
  if (!(await getDidAskAuthorization()) || !(await authorize())) return undefined;
  return (await readData()).stepsCount;
};

const openRelativeHealthApp = () => openApp().catch(() => {});

/** Sends the customer to the phone's health app, and looks at his return whether it now lets the app read. */
export const useWellnessUserIsLeavingToSetHealthPermissions = () => {
  const dispatch = useAppDispatch();
  const place = useRef<'here' | 'leaving' | 'away'>('here');
  const [isCheckingWellnessPermissions, setIsChecking] = useState(false);

  useEffect(() => {
    let isSignedIn = true;

    const check = async () => {
      const steps = await readStepsOfLastDay().catch(() => undefined);
      if (!isSignedIn) return;
      if (steps !== undefined) dispatch(setWellnessIsEnabledAction(steps > 0));
      setIsChecking(false);
    };

    const stopListening = onAppState((state) => {
      if (place.current === 'here') return;
      const isAway = state === 'inactive' || state === 'background';
      place.current = isAway ? 'away' : 'here';
      if (!isAway) void check();
    });
    return () => {
      isSignedIn = false;
      stopListening();
    };
  }, [dispatch]);

  /** For `onWellnessActivationFailed` of the activation. */
  const leaveToSetPermissions = () => {
    const stay = () => {
      if (place.current !== 'leaving') return;
      place.current = 'here';
      setIsChecking(false);
    };
    place.current = 'leaving';
    setIsChecking(true);
    openApp().then(() => setTimeout(stay, APP_OPEN_TIMEOUT), stay);
  };

  return { isCheckingWellnessPermissions, leaveToSetPermissions, openRelativeHealthApp };
};

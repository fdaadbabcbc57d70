import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/core/state';
import { onAppState } from '@/platform/appState';
import { setWellnessIsEnabledAction } from './actions';
import { HealthFacade } from './healthFacade';

const { getDidAskAuthorization, authorize, readData, openApp } = HealthFacade.build();

/** Nothing where the customer was never asked, or refuses. */
const readStepsOfLastDay = async () => {
  if (!(await getDidAskAuthorization()) || !(await authorize())) return undefined;
  return (await readData()).stepsCount;
};

const openRelativeHealthApp = () => openApp().catch(() => {});

/** Sends the customer to the phone's health app, and looks at his return whether it now lets the app read. */
export const useWellnessUserIsLeavingToSetHealthPermissions = () => {
  const dispatch = useAppDispatch();
  const isLeaving = useRef(false);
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
      if (!isLeaving.current || state === 'inactive' || state === 'background') return;
      isLeaving.current = false;
      void check();
    });
    return () => {
      isSignedIn = false;
      stopListening();
    };
  }, [dispatch]);

  /** For `onWellnessActivationFailed` of the activation. */
  const leaveToSetPermissions = () => {
    isLeaving.current = true;
    setIsChecking(true);
    openApp().catch(() => {
      isLeaving.current = false;
      setIsChecking(false);
    });
  };

  return { isCheckingWellnessPermissions, leaveToSetPermissions, openRelativeHealthApp };
};

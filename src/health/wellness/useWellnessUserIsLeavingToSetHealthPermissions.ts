import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { clock } from '@/core/clock';
import { useAppDispatch } from '@/core/state';
import { onAppState } from '@/platform/appState';
import { setWellnessIsEnabledAction } from './actions';
import { HealthFacade } from './healthFacade';

const { getDidAskAuthorization, authorize, readData, openApp } = HealthFacade.build();

const readStepsOfLastDay = async () => {
  const now = dayjs(clock.now());
  const { stepsCount } = await readData(now.subtract(1, 'day').toISOString(), now.toISOString());
  return stepsCount;
};

/** Sends the customer to the phone's health app, and looks at his return whether it now lets the app read. */
export const useWellnessUserIsLeavingToSetHealthPermissions = () => {
  const dispatch = useAppDispatch();
  const isLeaving = useRef(false);
  const [isCheckingWellnessPermissions, setIsChecking] = useState(false);

  useEffect(() => {
    const check = async () => {
      if (!(await getDidAskAuthorization()) || !(await authorize())) return;
      dispatch(setWellnessIsEnabledAction((await readStepsOfLastDay()) > 0));
    };
    return onAppState((state) => {
      if (!isLeaving.current || state === 'inactive' || state === 'background') return;
      isLeaving.current = false;
      void check()
        .catch(() => {})
        .finally(() => setIsChecking(false));
    });
  }, [dispatch]);

  /** For `onWellnessActivationFailed` of the activation. */
  const leaveToSetPermissions = () => {
    isLeaving.current = true;
    setIsChecking(true);
    openApp();
  };

  return { isCheckingWellnessPermissions, leaveToSetPermissions, openRelativeHealthApp: openApp };
};

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { doLogout } from '@/core/session';
import type { RootState } from '@/core/state';
import { getLoadLogin, isWaitingForCode } from '../selectors';

/** Logs out a customer who returns from the SMS code screen without having entered the code. */
export const useCancelPendingLogin = () => {
  const store = useStore<RootState>();

  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      if (isWaitingForCode(state) && !getLoadLogin(state)) store.dispatch(doLogout());
    }, [store]),
  );
};

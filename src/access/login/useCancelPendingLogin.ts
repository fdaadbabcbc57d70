import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { doLogout } from '@/core/session';
import type { RootState } from '@/core/state';
import { getLoadLogin, isWaitingForCode } from '../selectors';

/** Whoever comes back from the SMS code without it has given that login up: nothing of it stays behind. */
export const useCancelPendingLogin = () => {
  const store = useStore<RootState>();

  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      if (isWaitingForCode(state) && !getLoadLogin(state)) store.dispatch(doLogout());
    }, [store]),
  );
};

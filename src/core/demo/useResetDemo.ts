import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { resetMockDataAction } from '@/core/demo/actions';
import { getIsRegFlow } from '@/core/demo/selectors';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import type { RootState } from '@/core/state';

/** Ends a demo started from this screen when the screen is focused again or removed. */
export const useResetDemo = () => {
  const store = useStore<RootState>();

  const end = useCallback(() => {
    if (getIsRegFlow(store.getState())) store.dispatch(resetMockDataAction());
  }, [store]);

  useFocusEffect(end);
  useOnScreenRemoved(end);
};

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { resetMockDataAction } from '@/core/demo/actions';
import { getIsRegFlow } from '@/core/demo/selectors';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import type { RootState } from '@/core/state';

/** The demo that an agent starts here ends when he comes back to this step, and when he leaves it. */
export const useResetDemo = () => {
  const store = useStore<RootState>();

  const end = useCallback(() => {
    if (getIsRegFlow(store.getState())) store.dispatch(resetMockDataAction());
  }, [store]);

  useFocusEffect(end);
  useOnScreenRemoved(end);
};

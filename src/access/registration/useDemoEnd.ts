import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { resetMockDataAction } from '@/core/demo/actions';
import { getMockData, getUseMockData } from '@/core/demo/selectors';
import type { RootState } from '@/core/state';

/** Whoever comes back to the first step of a sign-up has done with the demo that an agent started there. */
export const useDemoEnd = () => {
  const store = useStore<RootState>();

  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      if (getUseMockData(state) && getMockData(state)) store.dispatch(resetMockDataAction());
    }, [store]),
  );
};

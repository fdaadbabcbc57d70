import { useState } from 'react';
import { useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/state';

/**
 * The claim that was begun on this screen; unless told, the present one. Once it has ended, whoever shows it moves out
 * of sight, and shows it as it was.
 */
export const useOpenAccident = (screenKey?: string) => {
  const { getState } = useStore<RootState>();
  const [screen] = useState(screenKey ?? getState().openAccident.screen);
  return useAppSelector(
    ({ openAccident }) => openAccident,
    (before, now) => before === now || (before.screen === screen && now.screen !== screen),
  );
};

import { useState } from 'react';
import { useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/state';

/**
 * The claim draft of the given screen, by default the current one. After a reset it keeps returning the last
 * draft, because the screens that show it are still animating out.
 */
export const useOpenAccident = (screenKey?: string) => {
  const { getState } = useStore<RootState>();
  const [screen] = useState(screenKey ?? getState().openAccident.screen);
  return useAppSelector(
    ({ openAccident }) => openAccident,
    (before, now) => before === now || (before.screen === screen && now.screen !== screen),
  );
};

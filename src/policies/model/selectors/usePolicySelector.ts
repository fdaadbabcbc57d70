import { useState } from 'react';
import { type RootState, useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import { getInsuranceDetailData } from './slice';

/**
 * Selects data of the open policy for a screen above the policy's page. Keeps the last value if another
 * policy is loaded meanwhile.
 */
export const usePolicySelector = <Piece extends object>(select: (state: RootState) => Piece): Piece => {
  const key = useAppSelector(getInsuranceDetailData)?.key;
  const [initialKey] = useState(key);
  const latest = useAppSelector(select);
  return useLastLoaded(latest, key !== initialKey) ?? latest;
};

import { useState } from 'react';
import { type RootState, useAppSelector } from '@/core/state';
import { useKept } from '@/core/useKept';
import { getInsuranceDetailData } from './slice';

/** A piece of the open policy, for a page that lies over the policy's own: it stays, whatever is loaded meanwhile. */
export const useSamePolicy = <Piece extends object>(select: (state: RootState) => Piece): Piece => {
  const key = useAppSelector(getInsuranceDetailData)?.key;
  const [own] = useState(key);
  const latest = useAppSelector(select);
  return useKept(latest, key !== own) ?? latest;
};

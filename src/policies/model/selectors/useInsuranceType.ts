import { useMemo } from 'react';
import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { useAppSelector } from '@/core/state';
import { getInsurances } from './slice';

/** Active policies of these types, or all without `types`. Pass the same array on each render. */
export const useInsuranceType = (types?: readonly InsuranceTypes[]) => {
  const cards = useAppSelector(getInsurances);
  return useMemo(
    () => (types ? cards.filter(({ type, isActive }) => isActive && types.includes(type)) : cards),
    [cards, types],
  );
};

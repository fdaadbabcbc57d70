import { useMemo } from 'react';
import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { useAppSelector } from '@/core/state';
import { getInsurances } from './slice';

/** The active policies of these types; without a list of types, all. Pass the same list at each drawing. */
export const useInsuranceType = (types?: readonly InsuranceTypes[]) => {
  const cards = useAppSelector(getInsurances);
  return useMemo(
    () => (types ? cards.filter(({ type, isActive }) => isActive && types.includes(type)) : cards),
    [cards, types],
  );
};

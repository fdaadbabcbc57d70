import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getIorpTicketsLoadingAction } from '../actions';
import { getIorpTickets } from '../selectors';

/**
 * Usually the policy's screen has loaded the tickets already. Loads them if they are missing or the last load
 * failed, each time the screen gets the focus.
 */
export const useTicketsLoad = (insuranceNumber: string) => {
  const dispatch = useAppDispatch();
  const { data, loading, error } = useAppSelector((state) => getIorpTickets(state, insuranceNumber));
  const isOnTop = useIsFocused();
  const load = () => dispatch(getIorpTicketsLoadingAction(insuranceNumber));

  const loadMissing = useEffectEvent(() => {
    if ((!data || error) && !loading) load();
  });
  useEffect(() => {
    if (isOnTop) loadMissing();
  }, [isOnTop, insuranceNumber]);

  return { tickets: data, hasFailed: error && !data, load };
};

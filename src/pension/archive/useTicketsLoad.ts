import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getIorpTicketsLoadingAction } from '../actions';
import { getIorpTickets } from '../selectors';

/**
 * The tickets of a policy mostly come with its page. Those that didn't, and a list that may lack what was just sent, are
 * asked for whenever the customer comes to see them.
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

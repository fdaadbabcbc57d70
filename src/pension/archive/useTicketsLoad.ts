import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getIorpTicketsLoadingAction } from '../actions';
import { getIorpTickets } from '../selectors';

/** The tickets of a policy mostly come with its page; those that didn't are asked for once. */
export const useTicketsLoad = (insuranceNumber: string) => {
  const dispatch = useAppDispatch();
  const { data, loading, error } = useAppSelector((state) => getIorpTickets(state, insuranceNumber));
  const load = () => dispatch(getIorpTicketsLoadingAction(insuranceNumber));

  const loadMissing = useEffectEvent(() => {
    if (!data && !loading) load();
  });
  useEffect(() => loadMissing(), [insuranceNumber]);

  return { tickets: data, hasFailed: error && !data, load };
};

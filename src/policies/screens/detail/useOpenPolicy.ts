import { useEffect, useEffectEvent, useState } from 'react';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getInsuranceDetailLoadingAction } from '@/policies/model/actions';
import { getOpenPolicy } from '@/policies/model/selectors/slice';

interface Wanted {
  id: string;
  isActive?: boolean;
  /** Accepts the policy from the store if it is already open. Otherwise it is loaded again. */
  mayBeOpen?: boolean;
}

/**
 * Loads the policy of a screen, and loads it again if another policy was opened before the customer returns.
 */
export const useOpenPolicy = ({ id, isActive, mayBeOpen = false }: Wanted) => {
  const dispatch = useAppDispatch();
  const open = useAppSelector(getOpenPolicy);
  const [leftOpen] = useState(mayBeOpen && open.detail.data ? undefined : open);
  const isOnTop = useIsOnTop();

  const { loading, error, data } = open.detail;
  const isOwn = open !== leftOpen && open.key === id && (loading || error || !!data);

  const load = () => dispatch(getInsuranceDetailLoadingAction(id, isActive));
  const loadMissing = useEffectEvent(load);
  useEffect(() => {
    if (isOnTop && !isOwn) loadMissing();
  }, [isOnTop, isOwn]);

  return {
    policy: isOwn ? data : undefined,
    isLoading: isOwn && loading,
    isFailed: isOwn && error && !loading,
    load,
  };
};

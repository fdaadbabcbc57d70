import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { getConsentsLoadingAction } from '@/access/actions/profile';
import { hasLoadFailed } from '@/access/loads/selectors';
import { getPrivacyFlags } from '@/access/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';

/**
 * Reads the consents when the screen opens, because the customer may have withdrawn some on another phone.
 * Undefined until they have loaded.
 */
export const useLatestConsents = () => {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(getPrivacyFlags);
  const [before] = useState(latest);
  const isMissing = useAppSelector(({ auth }) => auth.loads.consents !== undefined) || latest === before;
  const hasFailed = useAppSelector((state) => hasLoadFailed(state, 'consents'));
  const load = () => dispatch(getConsentsLoadingAction());

  // In a layout effect, so that an old error doesn't show for a moment.
  const loadFirst = useEffectEvent(load);
  useLayoutEffect(() => void loadFirst(), []);

  return { consents: useLastLoaded(latest, isMissing), isLoading: !hasFailed, load };
};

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
  // Before the first request is sent, the store still has the old consents.
  const isMissing = useAppSelector(({ auth }) => auth.loads.consents !== undefined) || latest === before;
  const hasFailed = useAppSelector((state) => hasLoadFailed(state, 'consents'));
  const load = () => dispatch(getConsentsLoadingAction());

  // In a layout effect, so that an old error doesn't show for a moment. A record that is still loading is new enough.
  const loadFirst = useEffectEvent(() => {
    if (latest) load();
  });
  useLayoutEffect(() => void loadFirst(), []);

  return { consents: useLastLoaded(latest, isMissing), hasFailed, load };
};

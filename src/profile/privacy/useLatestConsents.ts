import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { getConsentsLoadingAction } from '@/access/actions/profile';
import { hasLoadFailed } from '@/access/loads/selectors';
import { useRetryLoads } from '@/access/loads/useRetryLoads';
import { getPrivacyFlags } from '@/access/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';

/**
 * Reads the consents when the screen opens, because the customer may have withdrawn some on another phone.
 * Undefined until they have loaded.
 */
export const useLatestConsents = () => {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(getPrivacyFlags);
  const [atStart] = useState(latest);
  // Before the first request is sent, the store still has the old consents.
  const isMissing = useAppSelector(({ auth }) => auth.loads.consents !== undefined) || latest === atStart;
  const hasFailed = useAppSelector((state) => hasLoadFailed(state, 'consents'));

  // In a layout effect, so that an old error doesn't show for a moment. Without a customer, the record is still
  // loading, and brings the latest consents.
  const loadFirst = useEffectEvent(() => {
    if (latest) dispatch(getConsentsLoadingAction());
  });
  useLayoutEffect(() => void loadFirst(), []);

  return { consents: isMissing ? undefined : latest, hasFailed, retry: useRetryLoads(['consents']) };
};

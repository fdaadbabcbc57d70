import { useEffect, useState } from 'react';
import { onAppState } from '@/platform/appState';
import type { Permission, PermissionStatus } from '@/platform/permission';

/** Asks the customer, where that may change anything. */
export const requestIfNeeded = async ({ check, request }: Permission) => {
  const status = await check();
  return status === 'denied' || status === 'unavailable' ? request() : status;
};

/**
 * Whether the phone allows it: `obtain` asks at once, otherwise the customer is asked by `request`. It is read anew
 * whenever he comes back to the app, as from the phone's settings. Nothing until it is known.
 */
export const usePermission = (
  permission: Permission,
  read: typeof requestIfNeeded = ({ check }) => check(),
) => {
  const [status, setStatus] = useState<PermissionStatus>();
  const [first] = useState(() => read);

  useEffect(() => {
    let isKnown = false;
    const keep = (known: PermissionStatus) => {
      isKnown = true;
      setStatus(known);
    };
    first(permission).then(keep, () => keep('unavailable'));
    // The phone's question itself takes the app out of the foreground.
    return onAppState((state) => {
      if (state === 'active' && isKnown) permission.check().then(keep, () => {});
    });
  }, [first, permission]);

  return { status, request: () => permission.request().then(setStatus, () => {}) };
};

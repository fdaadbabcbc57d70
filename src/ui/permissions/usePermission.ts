import { useEffect, useState } from 'react';
import { onAppState } from '@/platform/lifecycle/appState';
import type { Permission, PermissionStatus } from '@/platform/permissions/permission';

/** Also requests a `blocked` permission, as Android may still ask for it. Otherwise, phones show nothing. */
export const requestIfNeeded = async ({ check, request }: Permission) => {
  const status = await check();
  return status === 'granted' || status === 'limited' ? status : request();
};

/**
 * `status` is undefined until it is known. It is checked again whenever the app returns to the foreground,
 * e.g. from the phone's settings. Pass `requestIfNeeded` to ask the customer at once.
 */
export const usePermission = (
  permission: Permission,
  read: typeof requestIfNeeded = ({ check }) => check(),
) => {
  const [status, setStatus] = useState<PermissionStatus>();
  const [first] = useState(() => read);

  useEffect(() => {
    let isKnown = false;
    const updateStatus = (newStatus: PermissionStatus) => {
      isKnown = true;
      setStatus(newStatus);
    };
    first(permission).then(updateStatus, () => updateStatus('unavailable'));
    // The system's permission dialog itself moves the app out of the foreground.
    return onAppState((state) => {
      if (state === 'active' && isKnown) permission.check().then(updateStatus, () => {});
    });
  }, [first, permission]);

  return { status, request: () => permission.request().then(setStatus, () => {}) };
};

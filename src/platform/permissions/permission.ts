/**
 * `denied`: the phone hasn't asked the customer yet. `blocked`: only the phone's settings can change it. On
 * Android, that may be wrong: a dismissed dialog counts as `blocked`, too.
 */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export interface Permission {
  check: () => Promise<PermissionStatus>;
  /** Shows the phone's permission dialog, and resolves to the new status. */
  request: () => Promise<PermissionStatus>;
}

/** Converts a permission response of the Expo modules. */
export const toStatus = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }) => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

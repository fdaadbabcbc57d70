/** What the phone lets the app do: nobody has been asked yet (`denied`), or only the phone's settings can change it. */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export interface Permission {
  check: () => Promise<PermissionStatus>;
  /** Shows the phone's own question, and resolves to what came of it. */
  request: () => Promise<PermissionStatus>;
}

/** Of how the phone's services answer. */
export const toStatus = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }) => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

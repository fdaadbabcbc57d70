import { createContext } from 'react';
import type { useWellnessUserIsLeavingToSetHealthPermissions } from '@/health/wellness/useWellnessUserIsLeavingToSetHealthPermissions';

type Return = ReturnType<typeof useWellnessUserIsLeavingToSetHealthPermissions>;

/** Home waits for the customer's return from the health app: of its card, the carousel draws copies. */
export const WellnessPermissionsContext = createContext<
  Pick<Return, 'isCheckingWellnessPermissions' | 'leaveToSetPermissions'>
>({ isCheckingWellnessPermissions: false, leaveToSetPermissions: () => {} });

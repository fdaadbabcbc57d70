import { createContext } from 'react';
import type { useWellnessUserIsLeavingToSetHealthPermissions } from '@/health/wellness/useWellnessUserIsLeavingToSetHealthPermissions';

type Return = ReturnType<typeof useWellnessUserIsLeavingToSetHealthPermissions>;

/**
 * This state lives in Home and not in the card, because the looping carousel renders several copies of the
 * card.
 */
export const WellnessPermissionsContext = createContext<
  Pick<Return, 'isCheckingWellnessPermissions' | 'leaveToSetPermissions'>
>({ isCheckingWellnessPermissions: false, leaveToSetPermissions: () => {} });

import { type ComponentProps, use } from 'react';
import { getUserInformation } from '@/access/selectors';
import { isTablet } from '@/core/configuration/native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { device } from '@/platform/device';
import type { WellnessCard } from './WellnessCard';
import { WellnessPermissionsContext } from './wellnessPermissions';

export const useWellnessCard = (): ComponentProps<typeof WellnessCard> => {
  const { syncType, syncPhase, isEnabled, loading, syncedPoints } = useAppSelector(
    ({ wellness }) => wellness,
  );
  const steps = useAppSelector(getUserInformation)?.steps;
  const { isCheckingWellnessPermissions, leaveToSetPermissions } = use(WellnessPermissionsContext);
  const isHidden = syncType === 'hidden';

  return {
    points: syncedPoints ?? 0,
    totalPoints: steps ?? 0,
    active: isHidden || (isEnabled && syncPhase === 'successful'),
    loading: !isHidden && (loading !== 'none' || isCheckingWellnessPermissions),
    isUnsupportedDevice: device.os === 'ios' && isTablet(),
    onPress: () =>
      navigateTo(Screens.activateHealth, {
        fromSettings: false,
        onWellnessActivationFailed: leaveToSetPermissions,
      }),
  };
};

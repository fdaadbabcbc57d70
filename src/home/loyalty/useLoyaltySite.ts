import { Analytics } from '@/core/analytics/analytics';
import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { useAppSelector } from '@/core/state';
import { showWarning } from '@/core/showWarning';
import { openLoyaltySite } from './openLoyaltySite';
import { getCatalogPoints, getSsoInfo } from './selectors';

/** Returns the handler for a press on a loyalty card. */
export const useLoyaltySite = () => {
  const ssoInfo = useAppSelector(getSsoInfo);
  const points = useAppSelector(getCatalogPoints)?.accumulatedPoints;
  const { configValues } = useRemoteConfig([ConfType.home]);

  return () => {
    if (!ssoInfo?.url) return;
    Analytics.generic.onPressLoyalty(points);
    if (configValues.loyalty === 'disabled') showWarning('loyalties.remote_config_unavailable');
    else openLoyaltySite(ssoInfo);
  };
};

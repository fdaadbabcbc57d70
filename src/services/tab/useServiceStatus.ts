import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import type { ServiceCardModel } from '../catalogue/models/serviceCard';

/** Checks that a service is enabled for the customer and not switched off remotely. */
export const useServiceStatus = () => {
  const { checkConfigurationStatus } = useRemoteConfig([ConfType.services]);
  return ({ active, remoteConfiguration }: ServiceCardModel) =>
    active && checkConfigurationStatus(remoteConfiguration);
};

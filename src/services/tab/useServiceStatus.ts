import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import type { ServiceCardModel } from '../catalogue/models/serviceCard';

/** Tells whether the customer has a service that nobody has switched off. */
export const useServiceStatus = () => {
  const { checkConfigurationStatus } = useRemoteConfig([ConfType.services]);
  return ({ active, remoteConfiguration }: ServiceCardModel) =>
    active && checkConfigurationStatus(remoteConfiguration);
};

import { ConfType } from '@/core/configuration/remoteGroups';
import type { RemoteKey } from '@/core/configuration/remoteKeys';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { ServiceType } from '@/core/kinds/serviceType';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { TextKey } from '@/core/texts/textKey';
import { CardType } from '@/policies/model/vocabulary/cardType';

type Pressed = RouteParams['UnavailableService'];

interface Guarantee {
  /** By where the service was pressed: the numbers of the two mean different things. */
  detail: CardType;
  services: ServiceType;
  switch: RemoteKey;
  reason: TextKey;
}

/** What a service needs that comes with a guarantee. */
const towTruck: Guarantee = {
  detail: CardType.towTruck,
  services: ServiceType.towTruck,
  switch: 'btn_carroattrezzi',
  reason: 'services.towTruck.find_tow_truck_description',
};
const homeAssistance: Guarantee = {
  detail: CardType.homeAssistance,
  services: ServiceType.homeAssistance,
  switch: 'btn_assistenza_casa',
  reason: 'services.unavailable_home_assistance_service_description',
};

/** It is the guarantee that the customer lacks, unless the service is switched off for everybody. */
export const useReason = ({ from, type }: Pressed) => {
  const { checkConfigurationStatus } = useRemoteConfig([ConfType.services]);
  const guarantee = [towTruck, homeAssistance].find((known) => known[from] === type);
  const isOn = guarantee && checkConfigurationStatus(guarantee.switch);
  const reason: TextKey = isOn ? guarantee.reason : 'loyalties.remote_config_unavailable';
  return { isTowTruck: guarantee === towTruck, reason };
};

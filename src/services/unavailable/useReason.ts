import { ConfType } from '@/core/configuration/remoteGroups';
import type { RemoteKey } from '@/core/configuration/remoteKeys';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { ServiceType } from '@/core/kinds/serviceType';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { TextKey } from '@/core/texts/textKey';
import { CardType } from '@/policies/model/vocabulary/cardType';

type Pressed = RouteParams['UnavailableService'];

interface Guarantee {
  /**
   * A number of `CardType` or `ServiceType`, depending on where the service was pressed: the two enums
   * overlap.
   */
  detail: CardType;
  services: ServiceType;
  switch: RemoteKey;
  reason: TextKey;
}

/** Numbers, switch and text of a service that comes with a guarantee. */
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

/** The customer lacks the guarantee, unless the service is switched off remotely. */
export const useReason = ({ from, type }: Pressed) => {
  const { checkConfigurationStatus } = useRemoteConfig([ConfType.services]);
  const guarantee = [towTruck, homeAssistance].find((service) => service[from] === type);
  const isOn = guarantee && checkConfigurationStatus(guarantee.switch);
  const reason: TextKey = isOn ? guarantee.reason : 'loyalties.remote_config_unavailable';
  return { isTowTruck: guarantee === towTruck, reason };
};

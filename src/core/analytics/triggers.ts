import { ServiceType } from '@/core/kinds/serviceType';
import { logEvent } from '@/platform/thirdParty/analytics';

export enum TriggersEvent {
  ROVIX24 = 'rovix_abilitato',
  DIRETTA = 'diretta_abilitato',
}

const events: Partial<Record<ServiceType, TriggersEvent>> = {
  [ServiceType.towTruck]: TriggersEvent.ROVIX24,
  [ServiceType.booking]: TriggersEvent.DIRETTA,
};

export const TriggersEvents = {
  onTriggerEventEnabled: (serviceType: ServiceType) => {
    const event = events[serviceType];
    if (event) logEvent(event);
  },
};

import type { ServiceType } from '@/core/kinds/serviceType';

export interface ServiceCardModel {
  service: ServiceType;
  /** The service is enabled for the customer. */
  active: boolean;
}

export interface ServicesModel {
  items: ServiceCardModel[];
}

import { ServiceType } from '@/core/kinds/serviceType';

export interface ServiceCardModel {
  service: ServiceType;
  /** The service is enabled for the customer. */
  active: boolean;
}

export interface ServiceRecord {
  Codice: string;
  Abilitato: boolean;
}

const services: Record<string, ServiceType | undefined> = {
  '38': ServiceType.medicine,
  '39': ServiceType.towTruck,
  '52': ServiceType.booking,
  '53': ServiceType.homeAssistance,
};

const readServices = (records: ServiceRecord[]): ServicesModel => {
  const items = records.flatMap(({ Codice, Abilitato: active }): ServiceCardModel[] => {
    const service = services[Codice];
    return service === undefined ? [] : [{ service, active }];
  });
  return { items, medicine: items.some(({ service, active }) => active && service === ServiceType.medicine) };
};

export interface ServicesModel {
  items: ServiceCardModel[];
  medicine: boolean;
}

export class ServicesModel {
  constructor(records: ServiceRecord[] = []) {
    Object.assign(this, readServices(records));
  }
}

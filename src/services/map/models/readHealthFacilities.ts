import { expectRecord } from '@/core/backend/expectRecord';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { type Item, readItems, readLocation } from './readItems';
import { HealthFacilityType } from './serviceMapItem';

interface FacilityRecord {
  Codice: string;
  RagioneSociale: string;
  Telefono?: string;
  Indirizzo?: string;
  Citta?: string;
  Latitudine?: number | string;
  Longitudine?: number | string;
  TipologiaStruttura?: string;
}

interface FacilitiesResponse {
  Strutture?: FacilityRecord[];
}

const DENTIST = 'CENTRO ODONTOIATRICO';

const looks = {
  [HealthFacilityType.dentist]: {
    image: 'ic_marker_dentist_default',
    activeImage: 'ic_marker_dentist_active',
  },
  [HealthFacilityType.healthFacility]: {
    image: 'ic_market_health_facility_default',
    activeImage: 'ic_marker_health_facility_active',
  },
} as const;

const readFacility = (record: FacilityRecord): Item => {
  const { Codice, RagioneSociale, Telefono, Indirizzo, Citta } = record;
  const facilityType =
    record.TipologiaStruttura === DENTIST ? HealthFacilityType.dentist : HealthFacilityType.healthFacility;
  return {
    ...looks[facilityType],
    id: [Codice, RagioneSociale, Telefono, Indirizzo, Citta].join('_'),
    type: ServicesGeoLocator.healthFacilities,
    facilityType,
    serviceName: RagioneSociale,
    serviceCode: Codice,
    completeAddress: `${Indirizzo ?? ''}, ${Citta ?? ''}`,
    location: readLocation(record.Latitudine, record.Longitudine),
    phone: Telefono || undefined,
    infos: [],
  };
};

export const readHealthFacilities = (response: FacilitiesResponse) =>
  readItems(expectRecord(response).Strutture ?? [], readFacility);

export const readForeignFacilities = (response: FacilitiesResponse) =>
  readHealthFacilities(response).filter(({ location }) => location);

import { expectRecord } from '@/core/backend/expectRecord';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { type Item, type PlaceRecord, readItems, readPlace } from './readItems';
import { AgencyType } from './serviceMapItem';

interface AgencyPlaceRecord extends PlaceRecord {
  CodiceAgenzia: string;
  NomeEnte: string;
  Pec?: string;
  Url?: string;
  Tipo?: string;
  /** Names of the agents. */
  Agenti?: string[];
}

const AGENCY = 'AGENZIA';

const looks = {
  [AgencyType.agency]: { image: 'ic_marker_agency_default', activeImage: 'ic_marker_agency_active' },
  [AgencyType.commercialOffice]: {
    image: 'ic_marker_office_default',
    activeImage: 'ic_marker_office_active',
  },
} as const;

/** Phones only open a site such as "www.esempio.it" with its scheme. */
const readWebsite = (url: string) => (/^https?:/i.test(url) ? url : `https://${url}`);

const readAgency = (record: AgencyPlaceRecord): Item => {
  const agencyType = record.Tipo === AGENCY ? AgencyType.agency : AgencyType.commercialOffice;
  const agents = { label: 'Elenco Agenti/Referenti:', value: record.Agenti?.join(', ') ?? '' };
  return {
    ...readPlace(record),
    ...looks[agencyType],
    id: `${record.CodiceAgenzia}_${record.DatiIndirizzo?.Via ?? ''}`,
    type: ServicesGeoLocator.agency,
    agencyType,
    serviceName: record.NomeEnte,
    serviceCode: record.CodiceAgenzia,
    pec: record.Pec || undefined,
    website: record.Url ? readWebsite(record.Url) : undefined,
    infos: agencyType === AgencyType.agency ? [agents] : [],
  };
};

export const readAgencies = (records: AgencyPlaceRecord[]) => readItems(records, readAgency);

export const readOneAgency = (record: AgencyPlaceRecord) => readAgencies([expectRecord(record)]);

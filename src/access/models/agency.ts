import { readEach } from '@/core/backend/readEach';
import { renameFields } from './renameFields';

const copiedTexts = {
  pec: 'Pec',
  iban: 'Iban',
  webSite: 'Url',
  companyCode: 'CodiceCompagnia',
  fax: 'Fax',
  cuc: 'Cuc',
  agencyCode: 'CodiceAgenzia',
  phone: 'Telefono',
  socialCode: 'RagioneSociale',
  subscribeEmail: 'EmailAdesione',
  ruiCode: 'CodiceRUI',
  email: 'Email',
  countName: 'NominativoConto',
  entityName: 'NomeEnte',
  type: 'Tipo',
  subAgencyCode: 'CodiceSubAgenzia',
} as const;

type CopiedTexts = typeof copiedTexts;

interface AddressRecord {
  Provincia?: string;
  Via?: string;
  Comune?: string;
  Cap?: string;
  NumeroCivico?: string;
}

export interface AgencyRecord extends Partial<Record<CopiedTexts[keyof CopiedTexts], string>> {
  Agenti?: string[];
  DatiGeolocalizzazione?: { Latitudine?: number; Longitudine?: number };
  DatiIndirizzo?: AddressRecord;
  PresenzaModello4?: boolean;
  Distanza?: number;
}

const getAddress = (record: AddressRecord = {}) => ({
  province: record.Provincia,
  street: record.Via,
  city: record.Comune,
  cap: record.Cap,
  civicNumber: record.NumeroCivico,
});

const getAddressLabel = (address: ReturnType<typeof getAddress>) => {
  const { street, civicNumber, cap, city, province } = address;
  const civic = civicNumber ? `${civicNumber}, ` : '';
  return `${street ?? ''}, ${civic}${cap ?? ''}, ${city ?? ''}(${province ?? ''})`;
};

const readAgency = (record: AgencyRecord) => {
  if (!record.CodiceAgenzia) throw new Error('The response has no agency');
  const address = getAddress(record.DatiIndirizzo);
  return {
    ...renameFields(copiedTexts, record),
    coords: {
      latitude: record.DatiGeolocalizzazione?.Latitudine,
      longitude: record.DatiGeolocalizzazione?.Longitudine,
    },
    agents: readEach(record.Agenti ?? [], (name) => name.trim()),
    address,
    addressLabel: record.DatiIndirizzo && getAddressLabel(address),
    hasModel4: record.PresenzaModello4,
    distance: record.Distanza,
  };
};

export interface AgencyModel extends ReturnType<typeof readAgency> {
  /** Loaded after the agency, only for the customer's own one. */
  openingHours?: string;
}

export class AgencyModel {
  constructor(record: AgencyRecord) {
    Object.assign(this, readAgency(record));
  }
}

import type { PrivacyFlags } from '@/access/models/privacyFlags';

/** The customer's fields that hold a text of the backend's client record as it arrives. */
export const copiedTexts = {
  iamId: 'IamID',
  name: 'Nome',
  username: 'CodiceUtenteLogin',
  personalAgent: 'AgentePersonale',
  cap: 'Cap',
  capHQ: 'CapSedeLegale',
  uniqueKey: 'ChiaveUnivoca',
  professionalConditionCode: 'CodCondizioneProfessionale',
  agencyCode: 'CodiceAgenzia',
  fiscalCode: 'CodiceFiscale',
  typeClientCode: 'CodiceTipoCliente',
  userCode: 'CodiceUtente',
  userCodeLogin: 'CodiceUtenteLogin',
  versionPrivacyCode: 'CodiceVersionePrivacy',
  actualPrivacyCode: 'CodiceVersionePrivacyAttuale',
  lastName: 'Cognome',
  birthDateIsoString: 'Datanascita',
  professionalConditionDesc: 'DescCondizioneProfessionale',
  email: 'Email',
  standarProfessionId: 'IdProfessioneStandard',
  cellPhone: 'NumeroCellulare',
  phone: 'NumeroTelefonoFisso',
  pIva: 'PartitaIva',
  profession: 'Professione',
  province: 'Provincia',
  agentPhone: 'TelefonoAgentePersonale',
} as const;

type CopiedTexts = typeof copiedTexts;
type AddressPart =
  | 'TipoToponimoStandard'
  | 'NometoponimoStandard'
  | 'NumeroCivicoStandard'
  | 'Cap'
  | 'NomeLocalitaItaliano'
  | 'Provincia';

export interface Agreement {
  CodiceConvenzione?: string;
  DataInizioValidita?: string;
  DataFineValidita?: string;
  Polizza?: string;
}

/** The client record of the backend; any of its fields may be missing. */
export type ClientRecord = Partial<
  Record<CopiedTexts[keyof CopiedTexts] | AddressPart | `${AddressPart}SedeLegale`, string> &
    PrivacyFlags & {
      CodiceCliente: string;
      DescTipoCliente: string;
      RagioneSociale: string;
      Segmenti: string[];
      ConvenzioniAttive: Agreement[];
      ConsensoContrattualeElettronico: boolean;
    }
>;

/** A company lives at its legal seat. */
export const getAddress = (record: ClientRecord, isCompany: boolean) => {
  const part = (name: AddressPart, after = ' ') => {
    const text = record[isCompany ? (`${name}SedeLegale` as const) : name];
    return text ? text + after : '';
  };
  const street =
    part('TipoToponimoStandard') + part('NometoponimoStandard') + part('NumeroCivicoStandard', '');
  return `${street}, ${part('Cap')}${part('NomeLocalitaItaliano')}(${part('Provincia', '')})`;
};

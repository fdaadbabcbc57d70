import type { PrivacyFlags } from '@/access/models/privacyFlags';

/** Fields of `UserModel` that copy a text of the client record unchanged. */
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

/** The backend's client record. Any field may be missing. */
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

/** The address of a company is that of its legal seat. */
export const getAddress = (record: ClientRecord, isCompany: boolean) => {
  const part = (name: AddressPart, after = ' ') => {
    const text = record[isCompany ? (`${name}SedeLegale` as const) : name];
    return text ? text + after : '';
  };
  const street =
    part('TipoToponimoStandard') + part('NometoponimoStandard') + part('NumeroCivicoStandard', '');
  return `${street}, ${part('Cap')}${part('NomeLocalitaItaliano')}(${part('Provincia', '')})`;
};

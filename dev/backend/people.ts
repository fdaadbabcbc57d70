import type { ClientRecord } from '@/access/models/clientRecord';

export const LOCAL_PASSWORD = 'Locale2026!';

export type Company = '1' | '3';

const customerRole = { '1': 'g_ostreviacvn_assicurati', '3': 'g_ostrevialsn_assicurati' };

const consents = Object.fromEntries(
  [
    'FlagPrivacyComunicazioniCompagniaDigitale',
    'FlagPrivacyComunicazioniCompagniaOrdinario',
    'FlagPrivacyComunicazioniConcorsiDigitale',
    'FlagPrivacyComunicazioniConcorsiOrdinario',
    'FlagPrivacyComunicazioniGruppoDigitale',
    'FlagPrivacyComunicazioniGruppoOrdinario',
    'FlagPrivacyComunicazioniPartnerDigitale',
    'FlagPrivacyComunicazioniPartnerOrdinario',
    'FlagPrivacyComunicazioniTerziDigitale',
    'FlagPrivacyComunicazioniTerziOrdinario',
    'FlagPrivacyDatiPersonali',
    'FlagPrivacyserviziOnline',
  ].map((flag) => [flag, '1']),
);

/** The customer as the gateway tells of him. */
export type Client = ClientRecord & { CodiceCliente: string; CodiceAgenzia: string };

export interface Person {
  /** Says to a developer what the person is good for. */
  about: string;
  company: Company;
  email: string;
  password: string;
  roles: string[];
  campaigns: string[];
  /** Others are known to the company, and may sign up. */
  isRegistered: boolean;
  /** Proves at sign-up who somebody is. */
  policyNumber: string;
  client: Client;
}

interface Sample {
  about: string;
  company: Company;
  code: string;
  email: string;
  agency: string;
  campaigns?: string[];
  isRegistered?: boolean;
  details: ClientRecord & { CodiceUtente?: string };
}

const person = (sample: Sample): Person => {
  const { about, company, code, email, agency, campaigns = [], isRegistered = true, details } = sample;
  return {
    about,
    company,
    email,
    password: LOCAL_PASSWORD,
    roles: [customerRole[company]],
    campaigns,
    isRegistered,
    policyNumber: `${agency}/50/${code}`,
    client: {
      IamID: `iam-${code}`,
      ChiaveUnivoca: `${company}-${code}`,
      CodiceCliente: code,
      CodiceUtente: code,
      CodiceUtenteLogin: email,
      CodiceAgenzia: agency,
      CodiceTipoCliente: '01',
      DescTipoCliente: 'Persona fisica',
      CodiceVersionePrivacy: '4',
      CodiceVersionePrivacyAttuale: '4',
      ConsensoContrattualeElettronico: true,
      Email: email,
      Segmenti: ['BASE'],
      ConvenzioniAttive: [],
      ...consents,
      ...details,
    },
  };
};

const samples: Sample[] = [
  {
    about: 'private customer with policies',
    company: '1',
    code: '10000001',
    email: 'anna.bianchi@example.it',
    agency: '120',
    details: {
      Nome: 'Anna',
      Cognome: 'Bianchi',
      CodiceFiscale: 'BNCNNA84D52F205K',
      Datanascita: '1984-04-12T00:00:00',
      NumeroCellulare: '3355550101',
      NumeroTelefonoFisso: '025550101',
      TipoToponimoStandard: 'Via',
      NometoponimoStandard: 'Gaetano Donizetti',
      NumeroCivicoStandard: '14',
      Cap: '20122',
      NomeLocalitaItaliano: 'Milano',
      Provincia: 'MI',
      CodCondizioneProfessionale: '01',
      DescCondizioneProfessionale: 'Lavoratore dipendente',
      IdProfessioneStandard: '0102',
      Professione: 'Impiegato',
      AgentePersonale: 'Roberto Riva',
      TelefonoAgentePersonale: '3355550199',
    },
  },
  {
    about: 'customer with loyalty and wellness',
    company: '1',
    code: '10000002',
    email: 'marco.ferri@example.it',
    agency: '134',
    campaigns: ['FEDELTA'],
    details: {
      Nome: 'Marco',
      Cognome: 'Ferri',
      CodiceFiscale: 'FRRMRC79S03L781L',
      Datanascita: '1979-11-03T00:00:00',
      NumeroCellulare: '3355550102',
      TipoToponimoStandard: 'Corso',
      NometoponimoStandard: 'Porta Nuova',
      NumeroCivicoStandard: '58',
      Cap: '37122',
      NomeLocalitaItaliano: 'Verona',
      Provincia: 'VR',
      CodCondizioneProfessionale: '02',
      DescCondizioneProfessionale: 'Lavoratore autonomo',
      IdProfessioneStandard: '0201',
      Professione: 'Artigiano',
      Segmenti: ['BASE', 'RISTORNI'],
      ConvenzioniAttive: [
        {
          CodiceConvenzione: 'CW',
          DataInizioValidita: '2026-03-01T00:00:00',
          DataFineValidita: '2027-03-01T00:00:00',
          Polizza: '134/50/1000021',
        },
      ],
    },
  },
  {
    about: 'legal person',
    company: '1',
    code: '10000003',
    email: 'amministrazione@officinavitali.example.it',
    agency: '120',
    details: {
      CodiceTipoCliente: '02',
      DescTipoCliente: 'Persona giuridica',
      RagioneSociale: 'Officina Vitali S.r.l.',
      PartitaIva: '01234560157',
      CodiceFiscale: '01234560157',
      NumeroCellulare: '3355550103',
      NumeroTelefonoFisso: '025550103',
      TipoToponimoStandardSedeLegale: 'Viale',
      NometoponimoStandardSedeLegale: 'Fulvio Testi',
      NumeroCivicoStandardSedeLegale: '210',
      CapSedeLegale: '20126',
      NomeLocalitaItalianoSedeLegale: 'Milano',
      ProvinciaSedeLegale: 'MI',
      CodCondizioneProfessionale: 'C',
      DescCondizioneProfessionale: 'Commercio e riparazioni',
      IdProfessioneStandard: 'C45',
      Professione: 'Riparazione di autoveicoli',
    },
  },
  {
    about: 'employee, direction agency',
    company: '1',
    code: '10000004',
    email: 'paola.serra@example.it',
    agency: '259',
    details: {
      Nome: 'Paola',
      Cognome: 'Serra',
      CodiceFiscale: 'SRRPLA75P70H501F',
      Datanascita: '1975-09-30T00:00:00',
      NumeroCellulare: '3355550104',
      TipoToponimoStandard: 'Via',
      NometoponimoStandard: 'Merulana',
      NumeroCivicoStandard: '7',
      Cap: '00185',
      NomeLocalitaItaliano: 'Roma',
      Provincia: 'RM',
    },
  },
  {
    about: 'customer with nothing',
    company: '1',
    code: '10000005',
    email: 'davide.gallo@example.it',
    agency: '134',
    details: {
      Nome: 'Davide',
      Cognome: 'Gallo',
      CodiceFiscale: 'GLLDVD95B08L219Z',
      Datanascita: '1995-02-08T00:00:00',
      ConsensoContrattualeElettronico: false,
    },
  },
  {
    about: 'not signed up yet',
    company: '1',
    code: '10000006',
    email: 'elena.marchetti@example.it',
    agency: '120',
    isRegistered: false,
    details: {
      Nome: 'Elena',
      Cognome: 'Marchetti',
      CodiceFiscale: 'MRCLNE69H61F839O',
      Datanascita: '1969-06-21T00:00:00',
      NumeroCellulare: '3355550106',
    },
  },
  {
    about: 'private customer with policies',
    company: '3',
    code: '30000001',
    email: 'giulia.conti@example.it',
    agency: '310',
    details: {
      Nome: 'Giulia',
      Cognome: 'Conti',
      CodiceFiscale: 'CNTGLI91L65A944Z',
      Datanascita: '1991-07-25T00:00:00',
      NumeroCellulare: '3355550301',
      TipoToponimoStandard: 'Via',
      NometoponimoStandard: 'San Felice',
      NumeroCivicoStandard: '31',
      Cap: '40122',
      NomeLocalitaItaliano: 'Bologna',
      Provincia: 'BO',
      CodCondizioneProfessionale: '01',
      DescCondizioneProfessionale: 'Lavoratore dipendente',
      IdProfessioneStandard: '0103',
      Professione: 'Insegnante',
    },
  },
  {
    about: 'employee, direction agency',
    company: '3',
    code: '30000002',
    email: 'luca.moretti@example.it',
    agency: '905',
    details: {
      Nome: 'Luca',
      Cognome: 'Moretti',
      CodiceFiscale: 'MRTLCU88A17L378T',
      Datanascita: '1988-01-17T00:00:00',
      NumeroCellulare: '3355550302',
      TipoToponimoStandard: 'Via',
      NometoponimoStandard: 'Belenzani',
      NumeroCivicoStandard: '3',
      Cap: '38122',
      NomeLocalitaItaliano: 'Trento',
      Provincia: 'TN',
    },
  },
  {
    about: 'customer with nothing',
    company: '3',
    code: '30000003',
    email: 'sara.rinaldi@example.it',
    agency: '310',
    details: {
      Nome: 'Sara',
      Cognome: 'Rinaldi',
      CodiceFiscale: 'RNLSRA93T45G224Y',
      Datanascita: '1993-12-05T00:00:00',
    },
  },
];

/** A person answers to his fiscal code, a company to its VAT number as well. */
export const isHolderOf =
  (code = '') =>
  ({ client }: Person) =>
    code !== '' && [client.CodiceFiscale, client.PartitaIva].includes(code.toUpperCase());

/** The number is typed, with or without its slashes, or lies within the code on the policy's paper. */
export const holdsPolicy =
  (text = '') =>
  ({ policyNumber }: Person) =>
    text.replaceAll('/', '').includes(policyNumber.replaceAll('/', ''));

export const createPeople = () => samples.map((sample) => structuredClone(person(sample)));

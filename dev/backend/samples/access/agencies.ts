import type { AgencyRecord } from '@/access/models/agency';
import type { Company } from '../../people';
import { branches } from '../services/branches';

type Agency = AgencyRecord &
  Required<Pick<AgencyRecord, 'CodiceAgenzia' | 'Agenti' | 'DatiGeolocalizzazione'>> & {
    OrariApertura: string;
  };

export interface AgencySample {
  code: string;
  company: Company;
  name: string;
  agents: string[];
  street: [name: string, number: string, cap: string, city: string, province: string];
  /** Missing for agencies that aren't on the map. */
  place?: [latitude: number, longitude: number];
  phone: string;
  /** Missing for agencies that don't accept bank transfers. */
  iban?: string;
  more?: Partial<AgencyRecord>;
}

const OPENING_HOURS = 'Lun-Ven 9:00-12:30 / 15:00-18:30';

const samples: AgencySample[] = [
  {
    code: '120',
    company: '1',
    name: 'Riva Assicurazioni S.n.c.',
    agents: ['Roberto Riva', 'Chiara Riva'],
    street: ['Corso di Porta Vittoria', '28', '20122', 'Milano', 'MI'],
    place: [45.4625, 9.2019],
    phone: '025550120',
    iban: 'IT33Z0542811101000000000120',
  },
  {
    code: '134',
    company: '1',
    name: 'Zanella e Figli S.a.s.',
    agents: ['Giorgio Zanella'],
    street: ['Via Mazzini', '9', '37121', 'Verona', 'VR'],
    place: [45.4397, 10.9953],
    phone: '0455550134',
    iban: 'IT60F0542811101000000000134',
  },
  {
    code: '147',
    company: '1',
    name: 'Dal Bosco Assicurazioni S.a.s.',
    agents: ['Silvia Dal Bosco'],
    street: ['Via Roma', '3', '37038', 'Soave', 'VR'],
    phone: '0455550147',
    iban: 'IT20K0542811101000000000147',
  },
  {
    code: '152',
    company: '1',
    name: 'Marchi Assicurazioni S.a.s.',
    agents: ['Lorenzo Marchi'],
    street: ['Via Garibaldi', '11', '25122', 'Brescia', 'BS'],
    phone: '0305550152',
  },
  {
    code: '259',
    company: '1',
    name: 'Direzione Corvena',
    agents: ['Direzione'],
    street: ['Viale Europa', '1', '37126', 'Verona', 'VR'],
    place: [45.4521, 10.978],
    phone: '0455550259',
    iban: 'IT31R0542811101000000000259',
  },
  {
    code: '310',
    company: '3',
    name: 'Fabbri Assicurazioni S.r.l.',
    agents: ['Laura Fabbri'],
    street: ["Via dell'Indipendenza", '40', '40121', 'Bologna', 'BO'],
    place: [44.5006, 11.3447],
    phone: '0515550310',
    iban: 'IT32W0542811101000000000310',
  },
  {
    code: '324',
    company: '3',
    name: 'Rossetti Assicurazioni S.a.s.',
    agents: ['Paolo Rossetti'],
    street: ['Via San Vitale', '18', '40125', 'Bologna', 'BO'],
    place: [44.4945, 11.3502],
    phone: '0515550324',
    iban: 'IT71F0542811101000000000324',
  },
  {
    code: '338',
    company: '3',
    name: 'Galli Assicurazioni S.n.c.',
    agents: ['Andrea Galli', 'Marta Galli'],
    street: ['Via Emilia', '112', '40026', 'Imola', 'BO'],
    phone: '0542555338',
    iban: 'IT08L0542811101000000000338',
  },
  {
    code: '352',
    company: '3',
    name: 'Donati Assicurazioni S.a.s.',
    agents: ['Federica Donati'],
    street: ['Via Farini', '6', '43121', 'Parma', 'PR'],
    phone: '0521555352',
  },
  {
    code: '905',
    company: '3',
    name: 'Direzione Lusenta',
    agents: ['Direzione'],
    street: ['Via Brennero', '12', '38121', 'Trento', 'TN'],
    place: [46.0837, 11.1167],
    phone: '0461555905',
    iban: 'IT13I0542811101000000000905',
  },
];

export const agencies: Agency[] = [...samples, ...branches].map((sample) => {
  const { code, company, name, agents, street, place, phone, iban, more } = sample;
  const [Via, NumeroCivico, Cap, Comune, Provincia] = street;
  const [Latitudine, Longitudine] = place ?? [];
  return {
    CodiceAgenzia: code,
    CodiceCompagnia: company,
    Tipo: 'AGENZIA',
    RagioneSociale: name,
    NominativoConto: name,
    NomeEnte: `${Comune} Centro`,
    Iban: iban,
    Agenti: agents,
    DatiIndirizzo: { Via, NumeroCivico, Cap, Comune, Provincia },
    DatiGeolocalizzazione: { Latitudine, Longitudine },
    Telefono: phone,
    Email: `agenzia${code}@example.it`,
    Pec: `agenzia${code}@pec.example.it`,
    OrariApertura: OPENING_HOURS,
    ...more,
  };
});

export const findAgency = (code: string) => agencies.find(({ CodiceAgenzia }) => CodiceAgenzia === code);

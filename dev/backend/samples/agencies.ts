import type { AgencyRecord } from '@/access/models/agency';
import type { Company } from '../people';

export type Agency = AgencyRecord & { CodiceAgenzia: string; OrariApertura: string };

interface Sample {
  code: string;
  company: Company;
  name: string;
  agents: string[];
  street: [name: string, number: string, cap: string, city: string, province: string];
  place: [latitude: number, longitude: number];
  phone: string;
}

const OPENING_HOURS = 'Lun-Ven 9:00-12:30 / 15:00-18:30';

const samples: Sample[] = [
  {
    code: '120',
    company: '1',
    name: 'Riva Assicurazioni S.n.c.',
    agents: ['Roberto Riva', 'Chiara Riva'],
    street: ['Corso di Porta Vittoria', '28', '20122', 'Milano', 'MI'],
    place: [45.4625, 9.2019],
    phone: '025550120',
  },
  {
    code: '134',
    company: '1',
    name: 'Zanella e Figli S.a.s.',
    agents: ['Giorgio Zanella'],
    street: ['Via Mazzini', '9', '37121', 'Verona', 'VR'],
    place: [45.4397, 10.9953],
    phone: '0455550134',
  },
  {
    code: '259',
    company: '1',
    name: 'Direzione Corvena',
    agents: ['Direzione'],
    street: ['Viale Europa', '1', '37126', 'Verona', 'VR'],
    place: [45.4521, 10.978],
    phone: '0455550259',
  },
  {
    code: '310',
    company: '3',
    name: 'Fabbri Assicurazioni S.r.l.',
    agents: ['Laura Fabbri'],
    street: ["Via dell'Indipendenza", '40', '40121', 'Bologna', 'BO'],
    place: [44.5006, 11.3447],
    phone: '0515550310',
  },
  {
    code: '905',
    company: '3',
    name: 'Direzione Lusenta',
    agents: ['Direzione'],
    street: ['Via Brennero', '12', '38121', 'Trento', 'TN'],
    place: [46.0837, 11.1167],
    phone: '0461555905',
  },
];

export const agencies: Agency[] = samples.map(({ code, company, name, agents, street, place, phone }) => {
  const [Via, NumeroCivico, Cap, Comune, Provincia] = street;
  const [Latitudine, Longitudine] = place;
  return {
    CodiceAgenzia: code,
    CodiceCompagnia: company,
    RagioneSociale: name,
    NominativoConto: name,
    Agenti: agents,
    DatiIndirizzo: { Via, NumeroCivico, Cap, Comune, Provincia },
    DatiGeolocalizzazione: { Latitudine, Longitudine },
    Telefono: phone,
    Email: `agenzia${code}@example.it`,
    Pec: `agenzia${code}@pec.example.it`,
    OrariApertura: OPENING_HOURS,
  };
});

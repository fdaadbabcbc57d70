import type { Amount } from '@/core/formatters/readAmounts';
import { getCreationDate } from '@/policies/model/rules/days';
import { getEvents } from './timeline';

/** Assignment of an expert or a body shop to a claim. */
export interface AssignmentRecord {
  DescrizioneTipoIncarico?: string;
  DescrizioneWebStatoIncarico?: string;
  CognomeIncaricato?: string;
  NomeIncaricato?: string;
  EmailIncaricato?: string | null;
  TelefonoIncaricato?: string | null;
}

export interface AccidentDetailRecord {
  ChiaveSinistro: string;
  ChiavePolizza: string;
  DataDenuncia?: string;
  DataChiusura?: string;
  NumeroPolizzaBusiness?: string;
  NumeroSinistro?: string;
  StatoSinistro?: string;
  ImportoLiquidato?: Amount;
  StoricoStati?: string[];
  Incarichi?: AssignmentRecord[];
  CodiceCLD?: string;
  DescrizioneCLD?: string;
}

interface ExpertContacts {
  email?: string | null;
  phoneNumber?: string | null;
}

export interface AccidentEvent {
  title: string;
  description: string;
  expertContacts?: ExpertContacts;
}

/** A claim with its history. */
export interface AccidentDetailModel {
  accidentKey: string;
  insuranceKey: string;
  startDate?: string;
  endDate?: string;
  assignments: AssignmentRecord[];
  insuranceNumber?: string;
  accidentNumber?: string;
  accidentStatus?: string;
  amount?: Amount;
  /** Latest event first. */
  events: AccidentEvent[];
  cldCode?: string;
  cldDescription?: string;
  expertContacts?: ExpertContacts;
}

/** Converts a date of the backend to "DD/MM/YYYY", or to undefined if it is invalid. */
export const readDay = (date?: string) => {
  const day = getCreationDate(date);
  return day && day !== 'Invalid date' ? day : undefined;
};

const readDetail = (record: AccidentDetailRecord): AccidentDetailModel => {
  const claim = {
    startDate: readDay(record.DataDenuncia),
    endDate: readDay(record.DataChiusura),
    amount: record.ImportoLiquidato,
    assignments: record.Incarichi ?? [],
  };
  const events = getEvents(record.StoricoStati ?? [], claim);
  return {
    ...claim,
    events,
    accidentKey: record.ChiaveSinistro,
    insuranceKey: record.ChiavePolizza,
    insuranceNumber: record.NumeroPolizzaBusiness,
    accidentNumber: record.NumeroSinistro,
    accidentStatus: record.StatoSinistro,
    cldCode: record.CodiceCLD,
    cldDescription: record.DescrizioneCLD,
    expertContacts: events[0]?.expertContacts,
  };
};

export class AccidentDetailModel {
  constructor(record: AccidentDetailRecord) {
    Object.assign(this, readDetail(record));
  }
}

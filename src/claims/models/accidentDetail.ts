/** An expert's or a body shop's part in a claim. */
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
  ImportoLiquidato?: number;
  StoricoStati: string[];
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
  amount?: number;
  /** The latest first. */
  events: AccidentEvent[];
  cldCode?: string;
  cldDescription?: string;
  expertContacts?: ExpertContacts;
}

import type { InfoPair } from '../vocabulary/infoPairs';

/** A policy in the backend's lists. */
export interface InsuranceRecord {
  ChiavePolizza: string;
  NumeroPolizza?: string;
  NomeProdotto?: string;
  NicknamePolizza?: string;
  CodiceProdotto?: string;
  CodiceLumo?: string;
  EtichettaWeb?: string;
  Settore?: string;
  InVigore?: boolean;
  PremioLordoAnnuo?: number | string;
  CumuloPremi?: number | string;
  Targa?: string;
  Marca?: string;
  Modello?: string;
  CodiceSettoreAuto?: string;
  CodiceTipoScatolaNera?: string;
  Indirizzo?: string;
  Comune?: string;
  CodiceRamoPolizza?: string;
  DataDecorrenza?: string;
  DataScadenza?: string;
  InfoAddizionali?: InfoPair[];
}

/** The next action due for a policy. */
export interface ButtonRecord {
  ChiavePolizza: string;
  Tipo: string;
  InfoAddizionali?: InfoPair[];
}

import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { ImageKey } from '@/ui/images';
import type { AccidentDetailModel } from './accidentDetail';

/** A claim in the backend's lists. */
export interface AccidentRecord {
  ChiaveSinistro: string;
  ChiavePolizza: string;
  NumeroSinistro?: string;
  NomeProdotto?: string;
  NumeroPolizza?: string | null;
  DataAccadimento?: string;
  EtichettaWeb?: string;
  EsitoSinistro: string;
}

/** A claim in lists. */
export interface AccidentModel {
  accidentKey: string;
  insuranceKey: string;
  num?: string;
  insuranceTitle?: string;
  insuranceNumber: string;
  /** "DD/MM/YYYY" */
  date?: string;
  labelWebType: string;
  icon?: ImageKey;
  /** Open claims come with theirs. */
  detail?: AccidentDetailModel;
  /** How far the claim has come. */
  result: string;
  title?: string;
  resultTitle?: string;
  gradient?: readonly string[];
  /** Told of the customer's claims, not of those of one policy. */
  insuranceCategory?: InsuranceTypes;
}

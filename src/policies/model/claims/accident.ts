import type { ClientType } from '@/access/models/clientType';
import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { getInsuranceType, replaceWebLabel } from '@/policies/model/vocabulary/productLines';
import * as labels from '@/policies/model/vocabulary/webLabels';
import type { ImageKey } from '@/ui/images';
import { type AccidentDetailModel, readDay } from './accidentDetail';
import { EmissionGradients, EmissionTitles } from './emission';

/** A claim in the backend's lists. */
export interface AccidentRecord {
  ChiaveSinistro: string;
  ChiavePolizza: string;
  NumeroSinistro?: string | null;
  NomeProdotto?: string;
  NumeroPolizza?: string | null;
  DataAccadimento?: string;
  EtichettaWeb?: string;
  EsitoSinistro: string;
}

/** A claim in a list. */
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
  /** In a list, only open claims have their detail, unless it failed to load. */
  detail?: AccidentDetailModel;
  /** Status of the claim, such as `APERTO`. */
  result: string;
  title?: string;
  resultTitle?: string;
  gradient?: readonly string[];
  /** Set in the list of all claims of the customer, not in the list of one policy. */
  insuranceCategory?: InsuranceTypes;
}

const icons: Record<string, ImageKey | undefined> = {
  [labels.PER_I_VIAGGI]: 'ic_insurance_travel',
  [labels.PER_L_AUTO]: 'ic_insurance_auto',
  [labels.PER_LA_PREVIDENZA_COMPLEMENTARE]: 'ic_telemedicina',
  [labels.PER_IL_RISPARMIO]: 'ic_insurance_saves',
  [labels.PER_IL_RISPARMIO_E_L_INVESTIMENTO]: 'ic_insurance_saves',
  [labels.PER_LA_CASA]: 'ic_insurance_home',
  [labels.PER_L_IMPRESA]: 'ic_insurance_family',
  [labels.PER_LA_PERSONA_E_LA_FAMIGLIA]: 'ic_insurance_family',
  [labels.PER_LA_PROFESSIONE]: 'ic_insurance_business',
};

const readAccident = (record: AccidentRecord, detail?: AccidentDetailModel): AccidentModel => {
  const labelWebType = replaceWebLabel(record.EtichettaWeb);
  const result = detail?.accidentStatus || record.EsitoSinistro;
  return {
    accidentKey: record.ChiaveSinistro,
    insuranceKey: record.ChiavePolizza,
    num: record.NumeroSinistro || undefined,
    insuranceTitle: record.NomeProdotto,
    insuranceNumber: record.NumeroPolizza ?? 'N/D',
    date: readDay(record.DataAccadimento),
    labelWebType,
    icon: icons[labelWebType],
    detail,
    result,
    title: EmissionTitles[result],
    resultTitle: EmissionTitles[result],
    gradient: EmissionGradients[result],
  };
};

export class AccidentModel {
  /** `clientType` is set only for the list of all claims of the customer. */
  constructor(record: AccidentRecord, detail?: AccidentDetailModel, clientType?: ClientType) {
    Object.assign(this, readAccident(record, detail));
    if (clientType !== undefined) this.insuranceCategory = getInsuranceType(this.labelWebType);
  }
}

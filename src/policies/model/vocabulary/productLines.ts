import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { Sector } from './sectors';
import * as labels from './webLabels';

const types: Record<string, InsuranceTypes | undefined> = {
  [labels.PER_L_AUTO]: InsuranceTypes.auto,
  [labels.PER_I_VIAGGI]: InsuranceTypes.travel,
  [labels.PER_IL_RISPARMIO]: InsuranceTypes.saves,
  [labels.PER_IL_RISPARMIO_E_L_INVESTIMENTO]: InsuranceTypes.saves,
  [labels.PER_LA_PREVIDENZA_COMPLEMENTARE]: InsuranceTypes.saveLife,
  [labels.PER_LA_PERSONA_E_LA_FAMIGLIA]: InsuranceTypes.family,
  [labels.PER_L_IMPRESA]: InsuranceTypes.business,
  [labels.PER_LA_PROFESSIONE]: InsuranceTypes.business,
  [labels.PER_LA_CASA]: InsuranceTypes.home,
};

const sectors: Record<string, Sector | undefined> = { A: Sector.a, V: Sector.v, R: Sector.r };

/** Turns "Per l'auto" into `PER_L_AUTO`. */
export const replaceWebLabel = (label?: string) =>
  label ? label.replace(/[ ']/g, '_').toUpperCase() : labels.ALTRO;

export const getInsuranceType = (webLabel: string) => types[webLabel] ?? InsuranceTypes.other;

export const getSector = (code = '') => sectors[code];

export const isSavesInsurance = (webLabel: string) =>
  [InsuranceTypes.saves, InsuranceTypes.saveLife].includes(getInsuranceType(webLabel));

/** The data of these policies doesn't change from day to day, so they have no refresh button. */
export const disableRefreshButton = (webLabel: string) =>
  isSavesInsurance(webLabel) || webLabel === labels.ALTRO || webLabel === labels.PER_L_IMPRESA;

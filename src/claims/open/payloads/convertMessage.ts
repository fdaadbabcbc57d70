import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { accidentDataFormatter } from '@/core/formatters/dates';
import { flatten } from './flatten';

/** Text for the agency, for claims without a form of their own: one line per answer. */
export const convertMessage = ({ accidentData: { place = {}, ...accidentData } = {} }: ClaimDraft) =>
  flatten({
    Città: place.city,
    CodiceProvincia: place.provinceCode,
    CodiceNazione: place.nationCode,
    CodiceAutorita: accidentData.authorityCode,
    Data: accidentDataFormatter(accidentData.date),
    DinamicaIncidente: accidentData.eventDynamics,
    Indirizzo: place.address,
    ContattoTelefonico: accidentData.phoneNumber,
  }).replace(/,/g, '\n');

import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { accidentDataFormatter } from '@/core/formatters/dates';
import { flatten } from './flatten';
import { getChosenPlate } from './getChosenPlate';

/** Text for the agency, for claims without a form of their own: one line per answer. */
export const convertMessage = ({
  accidentData: { place = {}, ...accidentData } = {},
  ...draft
}: ClaimDraft) =>
  flatten({
    Targa: getChosenPlate(draft),
    Città: place.city,
    CodiceProvincia: place.provinceCode,
    CodiceNazione: place.nationCode,
    CodiceAutorita: accidentData.authorityCode,
    Data: accidentDataFormatter(accidentData.date),
    DinamicaIncidente: accidentData.eventDynamics,
    Indirizzo: place.address,
    ContattoTelefonico: accidentData.phoneNumber,
  }).replace(/,/g, '\n');

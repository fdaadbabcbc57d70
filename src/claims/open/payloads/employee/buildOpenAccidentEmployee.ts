import { accidentDataFormatter } from '@/core/formatters/dates';
import { getChosenPlate } from '../getChosenPlate';
import { getAuthorityLabel } from './labels';
import { type MessageInput, withoutCommas } from './messageInput';

/** Message for all other claims. */
export const buildOpenAccidentEmployee = ({
  draft,
  accidentData: { place = {}, ...accidentData },
}: MessageInput) => ({
  Targa: getChosenPlate(draft),
  Citta: place.city,
  Provincia: place.provinceCode,
  Codice_Nazione: place.nationCode,
  Codice_Autorita_Intervenuta: getAuthorityLabel(accidentData.authorityCode),
  Autorita_Intervenuta: getAuthorityLabel(accidentData.authorityCode),
  Data: accidentDataFormatter(accidentData.date),
  Dinamica_Incidente: accidentData.eventDynamics,
  Indirizzo: withoutCommas(place.address),
  ContattoTelefonico: accidentData.phoneNumber,
});

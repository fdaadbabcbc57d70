import { defaultAuthority } from '@/claims/open/models/choices';
import { accidentDataFormatter } from '@/core/formatters/dates';
import { isRequired } from '@/core/validators/isRequired';
import { buildSezioneContattoEmployee } from '../contact';
import { buildOpenAccidentNotesEmployee } from '../notes';
import { getAuthorityLabel } from './labels';
import { type MessageInput, withoutCommas } from './messageInput';

/** Message for damage to the customer's own car. */
export const buildOpenAccidentCarCVTMessageEmployee = (input: MessageInput) => {
  const { user, policy, draft, accidentData, sessionId } = input;
  const { place = {} } = accidentData;
  return {
    Data_Evento: accidentDataFormatter(accidentData.date) ?? isRequired('accidentDate'),
    Copertura: 'KASKO',
    Sigla_Nazione: place.nationCode ?? isRequired('nationCode'),
    Notes: buildOpenAccidentNotesEmployee(draft),
    Provincia: place.provinceCode || isRequired('provinceCode'),
    Comune: place.city,
    Localita: place.city || isRequired('address'),
    Indirizzo: withoutCommas(place.address),
    Codice_Intervenuta:
      getAuthorityLabel(accidentData.authorityCode) || getAuthorityLabel(defaultAuthority.value),
    Dinamica_Incidente: accidentData.eventDynamics,
    Riferimento_Polizza_Assicurato: policy.number,
    Targa_Assicurato: draft.plate,
    ...buildSezioneContattoEmployee(user),
    SessionId: sessionId,
  };
};

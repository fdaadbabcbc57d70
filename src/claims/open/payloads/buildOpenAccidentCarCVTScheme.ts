import type { UserModel } from '@/access/models/user';
import { defaultAuthority } from '@/claims/open/models/choices';
import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { accidentDataFormatter } from '@/core/formatters/dates';
import { buildSezioneContattoScheme } from './contact';
import { isRequired } from './isRequired';
import { buildOpenAccidentNotes } from './notes';

/** Claim for damage to the customer's own car. */
export const buildOpenAccidentCarCVTScheme = (
  user: UserModel,
  policy: { number: string },
  sessionId: string,
  draft: ClaimDraft,
) => {
  const { accidentData, plate } = draft;
  if (!accidentData) throw new Error('AccidentData is required. Undefined');
  const { place = {} } = accidentData;
  return {
    DataEvento: accidentDataFormatter(accidentData.date) ?? isRequired('accidentDate'),
    Copertura: 'KASKO',
    SezioneEvento: {
      siglaNazione: place.nationCode ?? isRequired('nationCode'),
      notePratica: buildOpenAccidentNotes(draft),
      provincia: place.provinceCode || isRequired('provinceCode'),
      comune: place.city,
      localita: place.city || isRequired('address'),
      indirizzo: place.address,
      codiceAutoritaIntervenuta: accidentData.authorityCode || defaultAuthority.value,
      dinamicaIncidente: accidentData.eventDynamics,
    },
    SezioneDatiPolizza: { riferimentoPolizzaNSAssicurato: policy.number, targaNSAssicurato: plate },
    SezioneContatto: buildSezioneContattoScheme(user),
    SessionId: sessionId,
  };
};

import type { UserModel } from '@/access/models/user';
import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { accidentDataFormatter } from '@/core/formatters/dates';
import { buildSezioneContattoScheme } from './contact';
import { readCounterpart, readDriver } from './drivers';
import { isRequired } from './isRequired';
import { buildOpenAccidentNotes, withInjured } from './notes';
import { buildSezioneTestimoniScheme, buildTestimoneScheme } from './person';

const buildSezioneSinistroAutoCardScheme = (draft: ClaimDraft) => {
  const { code, person } = readDriver(draft, isRequired);
  return {
    indicatoreCodiceConducente: code,
    datiAnagraficiConducente: person && buildTestimoneScheme(person),
    indicatoreFirma: draft.agreementData?.signature ?? isRequired('signature'),
    dinamicaEventoNSAssicurato: draft.accidentData?.driverAccidentBaremeCode,
    dinamicaEventoControparte: draft.accidentData?.counterpartAccidentBaremeCode,
  };
};

const buildSezioneDanneggiatoVeicoloTerziScheme = (draft: ClaimDraft) => {
  const { code, plate, person } = readCounterpart(draft, isRequired);
  return {
    indicatoreCodiceConducenteControparte: code,
    targaControparte: plate,
    anagraficaConducente: person && buildTestimoneScheme(person),
  };
};

/** Claim for an accident between two cars. */
export const buildOpenAccidentCarCardScheme = (
  user: UserModel,
  policy: { number: string },
  sessionId: string,
  draft: ClaimDraft,
) => {
  const { accidentData, plate, involvedPeople: { witnesses = [] } = {} } = draft;
  if (!accidentData) throw new Error('Error: accidentData is required. Undefined received');
  const { place = {} } = accidentData;
  const isWitnessed = witnesses.length > 0;
  return {
    DataEvento: accidentDataFormatter(accidentData.date) ?? isRequired('accidentDate'),
    SezioneDatiPolizza: { riferimentoPolizzaNSAssicurato: policy.number, targaNSAssicurato: plate },
    SezioneSinistroAutoCard: buildSezioneSinistroAutoCardScheme(draft),
    SezioneDanneggiatoVeicoloTerzi: buildSezioneDanneggiatoVeicoloTerziScheme(draft),
    SezioneContatto: buildSezioneContattoScheme(user),
    SessionId: sessionId,
    SezioneEvento: {
      siglaNazione: place.nationCode ?? isRequired('nationCode'),
      notePratica: withInjured(buildOpenAccidentNotes(draft), draft),
      provincia: place.provinceCode || isRequired('accidentProvinceCode'),
      comune: place.city,
      localita: place.city || isRequired('accidentPlace'),
      indirizzo: place.address,
      codiceAutoritaIntervenuta: accidentData.authorityCode,
      dinamicaIncidente: accidentData.eventDynamics,
      presenzaTestimoni: isWitnessed ? 'SI' : 'NO',
    },
    SezioneTestimoni: isWitnessed ? witnesses.map(buildSezioneTestimoniScheme) : undefined,
  };
};

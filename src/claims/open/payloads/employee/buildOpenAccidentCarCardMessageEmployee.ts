import type { InvolvedPersonData } from '@/claims/models/involvedPerson';
import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { accidentDataFormatter } from '@/core/formatters/dates';
import { isRequired } from '@/core/validators/isRequired';
import { buildSezioneContattoEmployee } from '../contact';
import { readCounterpart, readDriver } from '../drivers';
import { flatten } from '../flatten';
import { buildOpenAccidentNotesEmployee, withInjured } from '../notes';
import { buildSezioneTestimoniScheme, buildTestimoneScheme } from '../person';
import {
  getAuthorityLabel,
  getBaremeLabel,
  getCounterpartLabel,
  getDriverLabel,
  getSignatureLabel,
} from './labels';
import { type MessageInput, withoutCommas } from './messageInput';

const getPersonFields = (person: ReturnType<typeof buildTestimoneScheme>, whose: string) => ({
  [`Tipo_Nominativo_${whose}`]: person.tipoNominativo,
  [`Cognome_${whose}`]: person.cognome,
  [`Nome_${whose}`]: person.nome,
  [`Codice_Fiscale_${whose}`]: person.codiceFiscale,
  [`Indirizzo_${whose}`]: person.indirizzo,
});

const buildSezioneSinistroAutoCardEmployee = (draft: ClaimDraft) => {
  const { code, person } = readDriver(draft, isRequired);
  return {
    Indicatore_Codice_Conducente: getDriverLabel(code),
    ...(person && getPersonFields(buildTestimoneScheme(person), 'Conducente')),
    Indicatore_Firma: getSignatureLabel(draft.agreementData?.signature),
    Dinamica_Evento_Assicurato: getBaremeLabel(draft.accidentData?.driverAccidentBaremeCode),
    Dinamica_Evento_Controparte: getBaremeLabel(draft.accidentData?.counterpartAccidentBaremeCode),
  };
};

const buildSezioneDanneggiatoVeicoloTerziMessage = (draft: ClaimDraft) => {
  const { code, plate, person } = readCounterpart(draft, isRequired);
  return {
    Indicatore_Codice_Conducente_Controparte: getCounterpartLabel(code),
    Targa_Controparte: plate,
    ...(person && getPersonFields(buildTestimoneScheme(person), 'Controparte')),
  };
};

const buildSezioneTestimoniMessage = (witnesses: InvolvedPersonData[]) =>
  witnesses
    .map((witness, index) =>
      flatten(getPersonFields(buildSezioneTestimoniScheme(witness), `Testimone_${index + 1}`)),
    )
    .join();

/** Message for an accident between two cars. */
export const buildOpenAccidentCarCardMessageEmployee = (input: MessageInput) => {
  const { user, policy, draft, accidentData, sessionId } = input;
  const { place = {}, authorityCode } = accidentData;
  const witnesses = draft.involvedPeople?.witnesses ?? [];
  const isWitnessed = witnesses.length > 0;
  return {
    Data_Evento: accidentDataFormatter(accidentData.date) ?? isRequired('accidentDate'),
    Riferimento_Polizza_Assicurato: policy.number,
    Targa_Assicurato: draft.plate,
    ...buildSezioneSinistroAutoCardEmployee(draft),
    ...buildSezioneDanneggiatoVeicoloTerziMessage(draft),
    ...buildSezioneContattoEmployee(user),
    SessionId: sessionId,
    Sigla_Nazione: place.nationCode,
    Note_Pratica: withInjured(buildOpenAccidentNotesEmployee(draft), draft),
    Provincia: place.provinceCode || isRequired('accidentProvinceCode'),
    Comune: place.city,
    Localita: place.city,
    Indirizzo: withoutCommas(place.address),
    Codice_Autorita_Intervenuta: authorityCode,
    Autorita_Intervenuta: getAuthorityLabel(authorityCode),
    Dinamica_Incidente: accidentData.eventDynamics,
    Presenza_Testimoni: isWitnessed ? 'SI' : 'NO',
    Sezione_Testimoni: isWitnessed ? buildSezioneTestimoniMessage(witnesses) : undefined,
  };
};

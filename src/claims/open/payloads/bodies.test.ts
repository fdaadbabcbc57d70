import type { UserModel } from '@/access/models/user';
import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { CounterpartDriverCodeIndicators, DriverCodeIndicators } from '@/claims/open/models/choices';
import { readCoveredGuarantees } from '@/claims/open/home/causals/readCoveredGuarantees';
import { clock } from '@/core/clock';
import { buildOpenAccidentCarCardScheme } from './buildOpenAccidentCarCardScheme';
import { buildOpenAccidentCarCVTScheme } from './buildOpenAccidentCarCVTScheme';
import { buildOpenAccidentHomeScheme } from './buildOpenAccidentHomeScheme';
import { convertMessage } from './convertMessage';
import { createMessageEmployee } from './employee/createMessageEmployee';
import { anna, oneCar, person, policy, twoCars } from './testing';

const kasko = (draft: ClaimDraft, user = anna) => buildOpenAccidentCarCVTScheme(user, policy, 'S1', draft);
const card = (draft: ClaimDraft) => buildOpenAccidentCarCardScheme(anna, policy, 'S1', draft);

const place = {
  siglaNazione: 'IT',
  provincia: 'TO',
  comune: 'Torino',
  localita: 'Torino',
  indirizzo: 'Via Roma, 10',
};

test('a claim for the own car is sent with its car shop, and with the authority "none" by default', () => {
  const cartoolData = { name: 'Moderna', address: 'Via Po 1' };
  expect(kasko({ ...oneCar, cartoolData })).toEqual({
    DataEvento: '2026-02-03T00:00:00Z',
    Copertura: 'KASKO',
    SezioneEvento: {
      ...place,
      notePratica: 'Contatto\nTelefonico: 3339998887\nCarrozzeria\nIndirizzo: Via Po 1\nNome: Moderna',
      codiceAutoritaIntervenuta: '10',
      dinamicaIncidente: 'Un palo',
    },
    SezioneDatiPolizza: { riferimentoPolizzaNSAssicurato: '134/1', targaNSAssicurato: 'GA123BC' },
    SezioneContatto: { riferimentoEMAIL: 'anna_b@example.it' },
    SessionId: 'S1',
  });
});

test('a customer is reached by e-mail, else by text message, else where they sign in', () => {
  const reach = (fields: Partial<UserModel>) => kasko(oneCar, anna.with(fields)).SezioneContatto;
  const none = { email: '', cellPhone: '' };
  expect(reach({ email: undefined })).toEqual({ riferimentoSMS: '3331112223' });
  expect(reach({ ...none, username: 'anna@example.it' })).toEqual({ riferimentoEMAIL: 'anna@example.it' });
  expect(() => reach(none)).toThrow('Required at least one of them');
});

test('a claim for two cars is sent with its drivers, its witnesses and the presence of injured people', () => {
  expect(card(twoCars)).toEqual({
    DataEvento: '2026-02-03T00:00:00Z',
    SezioneDatiPolizza: { riferimentoPolizzaNSAssicurato: '134/1', targaNSAssicurato: 'GA123BC' },
    SezioneSinistroAutoCard: {
      indicatoreCodiceConducente: 'CO',
      indicatoreFirma: 'C',
      dinamicaEventoNSAssicurato: '01',
      dinamicaEventoControparte: '14',
    },
    SezioneDanneggiatoVeicoloTerzi: {
      indicatoreCodiceConducenteControparte: 'TP',
      targaControparte: 'FB456CD',
      anagraficaConducente: {
        tipoNominativo: 'PG',
        cognome: 'Rossi Srl',
        nome: '',
        codiceFiscale: '01234567890',
      },
    },
    SezioneContatto: { riferimentoEMAIL: 'anna_b@example.it' },
    SessionId: 'S1',
    SezioneEvento: {
      ...place,
      notePratica: 'Contatto\nTelefonico: 3339998887*** PRESENZA FERITI ***\n',
      dinamicaIncidente: 'Un palo',
      presenzaTestimoni: 'SI',
    },
    SezioneTestimoni: [
      { tipoNominativo: 'PF', cognome: 'Rossi', nome: 'Ada', indirizzo: 'Via Po 1' },
      { tipoNominativo: 'PF', cognome: 'Rossi', nome: 'Leo' },
    ],
  });
});

test('names are sent with blanks in place of apostrophes and hyphens', () => {
  const personalData = person("Nicolo'", { surname: 'D’Amico' });
  const witnesses = [person('Anna-Maria', { surname: "D'Amico" })];
  const body = card({
    ...twoCars,
    driverData: { code: DriverCodeIndicators.otherPerson, personalData },
    involvedPeople: { witnesses },
  });
  expect(body.SezioneSinistroAutoCard.datiAnagraficiConducente).toMatchObject({
    cognome: 'D Amico',
    nome: 'Nicolo',
  });
  expect(body.SezioneTestimoni).toMatchObject([{ cognome: 'D Amico', nome: 'Anna Maria' }]);
});

test('another driver is sent with personal data; an accident without witnesses has no such section', () => {
  const driverData = { code: DriverCodeIndicators.otherPerson, personalData: person('Ugo') };
  const counterpartData = { ...twoCars.counterpartData, code: CounterpartDriverCodeIndicators.stop };
  const body = card({ ...twoCars, driverData, counterpartData, involvedPeople: { witnesses: [] } });
  expect(body.SezioneSinistroAutoCard.datiAnagraficiConducente).toMatchObject({ nome: 'Ugo' });
  expect(body.SezioneDanneggiatoVeicoloTerzi.anagraficaConducente).toBeUndefined();
  expect(body.SezioneEvento.presenzaTestimoni).toBe('NO');
  expect(body.SezioneTestimoni).toBeUndefined();
});

const { coverages, causals } = readCoveredGuarantees([
  {
    CodiceGaranzia: '05',
    DescrizioneGaranzia: 'INCENDIO CONTENUTO',
    CodiceRamoTecnico: '10',
    CodiceRischio: 'R5',
    CodiceCob: 'C5',
    Causali: [{ CodiceCausale: 'D33' }],
  },
]);
const home: ClaimDraft = {
  accidentData: { ...oneCar.accidentData, place: { address: 'Via Roma, 10', city: 'Torino' } },
  selectedCoverage: coverages[0],
  selectedCausal: causals[0],
  selectedGood: causals[0].goods[0],
};

test('damage at home is sent with the guarantee and the cause of the damaged goods', () => {
  clock.now = () => new Date(2026, 1, 4, 9, 5, 7).getTime();
  expect(buildOpenAccidentHomeScheme(anna, policy, home)).toEqual({
    dataEvento: '2026-02-03T00:00:00Z',
    datiPolizza: {
      numeroPolizza: '134/1',
      codiceAgenzia: '259',
      codiceFiscaleContraente: 'BNCNNA80A41L219X',
      chiaveAnagraficaContraente: 'K2',
    },
    garanziaSelezionata: {
      codiceGaranzia: '05',
      codiceRamoTecnico: '10',
      codiceRischio: 'R5',
      codiceCob: 'C5',
      codiceCausaleSelezionata: 'N02',
    },
    datiEvento: {
      ...place,
      siglaNazione: '',
      provincia: '',
      dinamicaIncidente: 'Un palo',
      dataRicezione: '2026-02-04T09:05:07',
      notePratica: 'Contatto\nTelefonico: 3339998887',
    },
    sezioneContatto: { riferimentoEMAIL: 'anna_b@example.it' },
  });
});

test.each<[string, () => object]>([
  ['accidentDate', () => kasko({ ...oneCar, accidentData: { place: oneCar.accidentData?.place } })],
  [
    'provinceCode',
    () => kasko({ ...oneCar, accidentData: { date: '03/02/2026', place: { nationCode: 'IT' } } }),
  ],
  ['signature', () => card({ ...twoCars, agreementData: {} })],
  [
    'vehiclePlate',
    () => card({ ...twoCars, counterpartData: { ...twoCars.counterpartData, vehiclePlate: '' } }),
  ],
  ['surname', () => card({ ...twoCars, involvedPeople: { witnesses: [person('Ada', { surname: '' })] } })],
  ['code', () => buildOpenAccidentHomeScheme(anna, policy, { ...home, selectedGood: undefined })],
])('building a claim without the %s throws', (name, build) => {
  expect(build).toThrow(`Error: ${name} is required. Received undefined`);
});

test('any other claim is a text with a line for each answer', () => {
  expect(convertMessage({ accidentData: { ...oneCar.accidentData, phoneNumber: undefined } })).toBe(
    'Città:Torino\nCodiceProvincia:TO\nCodiceNazione:IT\nData:2026-02-03T00:00:00Z\nDinamicaIncidente:Un palo\nIndirizzo:Via Roma\n 10',
  );
});

test.each([
  [['GA123BC', 'FB456CD'], true],
  [['GA123BC'], false],
])('a text about a policy for the cars %j names the chosen one: %s', (plates, isNamed) => {
  const draft = { ...oneCar, policy: { ...policy, plates } };
  const texts = [convertMessage(draft), createMessageEmployee(anna, draft)];
  expect(texts.map((text) => text.includes('Targa:GA123BC'))).toEqual([isNamed, isNamed]);
});

test.each([
  ['the agency', convertMessage],
  ["an employee's agency", (draft: ClaimDraft) => createMessageEmployee(anna, draft)],
])('%s gets blanks instead of typed line breaks, and no typed quotes', (_, write) => {
  const accidentData = { ...oneCar.accidentData, eventDynamics: 'Un palo\n"nuovo"' };
  expect(write({ ...oneCar, accidentData })).toContain('Incidente:Un palo nuovo');
});

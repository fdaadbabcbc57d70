import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { CoverageType, HomeDamages } from '@/claims/open/models/kinds';
import { clock } from '@/core/clock';
import { AccidentType } from '@/core/kinds/accidentType';
import { anna, oneCar, person, twoCars } from '../testing';
import { createMessageEmployee } from './createMessageEmployee';

const write = (draft: ClaimDraft) => createMessageEmployee(anna, draft, 'S1').split('<br>');

test('the message for the own car contains labels, and addresses without commas', () => {
  const cartoolData = { name: 'Moderna', address: 'Via Po, 1' };
  const kasko = { ...oneCar, cartoolData, coverageType: CoverageType.kasko };
  expect(write(kasko)).toEqual([
    'Data Evento:2026-02-03T00:00:00Z',
    'Copertura:KASKO',
    'Sigla Nazione:IT',
    'Notes:Contatto Telefonico: 3339998887 - Carrozzeria Indirizzo: Via Po',
    ' 1 - Nome Carrozzeria: Moderna',
    'Provincia:TO',
    'Comune:Torino',
    'Localita:Torino',
    'Indirizzo:Via Roma  10',
    'Codice Intervenuta:Nessuna autorità',
    'Dinamica Incidente:Un palo',
    'Riferimento Polizza Assicurato:134/1',
    'Targa Assicurato:GA123BC',
    'riferimento EMAIL:anna b@example.it',
    'SessionId:S1',
  ]);
  expect(write({ ...kasko, accidentData: { ...oneCar.accidentData, authorityCode: '02' } })).toContain(
    'Codice Intervenuta:Carabinieri',
  );
});

test('the message for two cars contains the drivers and each witness', () => {
  expect(write(twoCars)).toEqual([
    'Data Evento:2026-02-03T00:00:00Z',
    'Riferimento Polizza Assicurato:134/1',
    'Targa Assicurato:GA123BC',
    'Indicatore Codice Conducente:Contraente',
    'Indicatore Firma:Entrambi',
    'Dinamica Evento Assicurato:In fermata / in sosta',
    'Dinamica Evento Controparte:Retrocedeva',
    'Indicatore Codice Conducente Controparte:Conducente',
    'Targa Controparte:FB456CD',
    'Tipo Nominativo Controparte:PG',
    'Cognome Controparte:Rossi Srl',
    'Nome Controparte:',
    'Codice Fiscale Controparte:01234567890',
    'riferimento EMAIL:anna b@example.it',
    'SessionId:S1',
    'Sigla Nazione:IT',
    'Note Pratica:Contatto Telefonico: 3339998887*** PRESENZA FERITI ***\\n',
    'Provincia:TO',
    'Comune:Torino',
    'Localita:Torino',
    'Indirizzo:Via Roma  10',
    'Autorita Intervenuta:',
    'Dinamica Incidente:Un palo',
    'Presenza Testimoni:SI',
    'Sezione Testimoni:Tipo Nominativo Testimone 1:PF',
    'Cognome Testimone 1:Rossi',
    'Nome Testimone 1:Ada',
    'Indirizzo Testimone 1:Via Po 1',
    'Tipo Nominativo Testimone 2:PF',
    'Cognome Testimone 2:Rossi',
    'Nome Testimone 2:Leo',
  ]);
});

test('the message for a home contains the policy holder, but no place', () => {
  clock.now = () => new Date(2026, 1, 4, 9, 5, 7).getTime();
  expect(write({ ...oneCar, accidentType: AccidentType.home, homeDamage: HomeDamages.things })).toEqual([
    'Data Evento:2026-02-03T00:00:00Z',
    'Dati Polizza:Numero Polizza:134/1',
    'Codice Agenzia:259',
    'Codice Fiscale Contraente:BNCNNA80A41L219X',
    'Chiave Anagrafica Contraente:K2',
    'SessionId:S1',
    'Dati Evento:Dinamica Incidente:Un palo',
    'Codice Autorita Intervenuta:',
    'Data Ricezione:2026-02-04T09:05:07',
    'Note Pratica:Contatto Telefonico: 3339998887',
    'Sezione Contatto:riferimento EMAIL:anna b@example.it',
  ]);
});

test('the message for any other claim contains the answers that were given', () => {
  const accidentData = { place: { nationCode: 'ES' }, authorityCode: '03' } as const;
  expect(write({ ...oneCar, accidentType: AccidentType.carOther, accidentData })).toEqual([
    'Codice Nazione:ES',
    'Codice Autorita Intervenuta:Vigili urbani',
    'Autorita Intervenuta:Vigili urbani',
  ]);
});

test.each<[string, ClaimDraft]>([
  ['Data is required. Undefined', { ...oneCar, policy: undefined }],
  ['Error: accidentData is required. Undefined received', { policy: oneCar.policy }],
  [
    'Key: vehiclePlate is required',
    { ...twoCars, counterpartData: { ...twoCars.counterpartData, vehiclePlate: '' } },
  ],
  ['Driver data should be set. Received undefined.', { ...twoCars, driverData: undefined }],
  ['is required', { ...twoCars, involvedPeople: { witnesses: [person('')] } }],
])('building a message throws "%s"', (reason, draft) => {
  expect(() => write(draft)).toThrow(reason);
});

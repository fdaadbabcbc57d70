import { ClientType } from '@/access/models/clientType';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { colors } from '@/ui/theme';
import { AccidentModel, type AccidentRecord } from './accident';
import { AccidentDetailModel, type AccidentDetailRecord, type AssignmentRecord } from './accidentDetail';

const keys = { ChiaveSinistro: 'S', ChiavePolizza: 'P' };
const open: AccidentRecord = { ...keys, EsitoSinistro: 'APERTO' };
const bare: AccidentDetailRecord = keys;

test('a claim with little data', () => {
  const accident = new AccidentModel({ ...open, NumeroSinistro: null });
  expect(accident).toMatchObject({
    num: undefined,
    insuranceNumber: 'N/D',
    labelWebType: 'ALTRO',
    icon: undefined,
    date: undefined,
    detail: undefined,
    title: 'Sinistro aperto',
  });
  expect(accident).not.toHaveProperty('insuranceCategory');
});

test('a claim in the list of all claims', () => {
  const record = { ...open, EtichettaWeb: "Per l'auto", DataAccadimento: '2026-05-04T00:00:00' };
  expect(new AccidentModel(record, undefined, ClientType.physicalPerson)).toMatchObject({
    labelWebType: 'PER_L_AUTO',
    icon: 'ic_insurance_auto',
    date: '04/05/2026',
    insuranceCategory: InsuranceTypes.auto,
  });
});

test.each([
  ['ACQUISITO', 'ACQUISITO', 'Sinistro aperto', colors.YELLOW_GRADIENT],
  ['CHIUSO SENZA RIPARAZIONE', 'CHIUSO SENZA RIPARAZIONE', 'Sinistro chiuso', colors.GRAY_GRADIENT],
  ['CHIUSO', 'CHIUSO', 'Sinistro chiuso', colors.BLUE_GRADIENT],
  ['', 'APERTO', 'Sinistro aperto', colors.YELLOW_GRADIENT],
  ['ALTRO', 'ALTRO', undefined, undefined],
])('the detail says "%s", the claim is "%s"', (StatoSinistro, result, title, gradient) => {
  const accident = new AccidentModel(open, new AccidentDetailModel({ ...bare, StatoSinistro }));
  expect(accident).toMatchObject({ result, title, resultTitle: title, gradient });
});

const assigned = (kind: string, status: string, contacts: Partial<AssignmentRecord> = {}) => ({
  DescrizioneTipoIncarico: kind,
  DescrizioneWebStatoIncarico: status,
  CognomeIncaricato: 'Orlandi',
  ...contacts,
});

test('the history of a claim, the latest first', () => {
  const { events, expertContacts } = new AccidentDetailModel({
    ...bare,
    DataDenuncia: '2026-05-04T00:00:00',
    DataChiusura: '2026-06-01T00:00:00',
    ImportoLiquidato: 830.5,
    StoricoStati: ['APERTO', 'APERTO', 'EMISSIONE MANDATO', 'ALTRO', 'CHIUSO'],
    Incarichi: [assigned('PERITO', 'Aperto', { EmailIncaricato: null })],
  });
  expect(events).toEqual([
    { title: 'Sinistro chiuso', description: 'Sinistro chiuso in data 01/06/2026' },
    {
      title: 'Emissione mandato',
      description: 'È stato predisposto un pagamento per un importo di 830,50 €',
    },
    {
      title: 'Incarico perito',
      description: 'Il sinistro è stato preso in carico da Orlandi .',
      expertContacts: { email: null, phoneNumber: undefined },
    },
    { title: 'Apertura sinistro', description: 'Sinistro aperto in data 04/05/2026' },
  ]);
  expect(expertContacts).toBeUndefined();
});

test.each([
  ['Perito', 'Annullato', ['Annullamento (incarico perito)']],
  ['Carrozzeria', 'Stornato', ['Annullamento (incarico carrozzeria)']],
  ['Carrozzeria', 'CONFERMATO', ['Conferma incarico']],
  ['Perito', 'Confermato', []],
  ['Carrozzeria', 'Non confermato', ['Chiuso senza riparazione']],
  ['Carrozzeria', 'Chiuso con riparazione', ['Chiuso con riparazione']],
  ['Perito', 'Espletato, acquisito', ['Acquisizione incarico', 'Espletamento incarico']],
])('an assignment (%s, %s) adds %j', (kind, status, titles) => {
  const { events } = new AccidentDetailModel({ ...bare, Incarichi: [assigned(kind, status)] });
  expect(events.map(({ title }) => title)).toEqual(titles);
});

test('unknown data of a claim is left out of its history', () => {
  const { events } = new AccidentDetailModel({
    ...bare,
    DataChiusura: '00/00/0000',
    StoricoStati: ['EMISSIONE MANDATO', 'CHIUSO'],
  });
  expect(events.map(({ description }) => description)).toEqual([
    'Sinistro chiuso',
    'È stato predisposto un pagamento',
  ]);
});

import { addTo, today } from '../rules/days';
import { BTT_CONCLUDI_ACQUISTO, BTT_PAGA_RATA, BTT_RINNOVO } from '../vocabulary/buttonTypes';
import { addButtons } from './addButtons';
import { InsuranceButtonModel } from './insuranceButton';
import { InsuranceCardModel } from './insuranceCard';
import type { InsuranceRecord } from './insuranceRecord';

const read = (record: Partial<InsuranceRecord>) => new InsuranceCardModel({ ChiavePolizza: 'K', ...record });

const savings = { EtichettaWeb: 'Per il risparmio', PremioLordoAnnuo: 100 };
const worth = (...Valori: string[]) => ({
  InfoAddizionali: Valori.map((Valore) => ({ Chiave: 'valoreRiscatto', Valore })),
});
const plate = { Targa: 'GA123BC', Marca: 'FIAT' };
const noPrice = { priceLabel: '', priceValue: '', centPriceValue: '' };

test.each<[string, Partial<InsuranceRecord>, Partial<InsuranceCardModel>]>([
  [
    'an empty record gives a card without a price',
    {},
    { labelWebType: 'ALTRO', icon: 'ic_anagrafica', creationDate: '', infoLabel: '', ...noPrice },
  ],
  [
    'null values are read like missing ones',
    JSON.parse('{ "InfoAddizionali": null, "EtichettaWeb": null, "PremioLordoAnnuo": null, "Targa": null }'),
    { labelWebType: 'ALTRO', isCuralisProduct: false, infoLabel: '', ...noPrice },
  ],
  ['a nickname may be empty', { NicknamePolizza: '', NomeProdotto: 'Casa' }, { title: '' }],
  [
    'a price of a million has dots',
    { PremioLordoAnnuo: 1234567.5 },
    { priceLabel: 'Ultimo premio pagato', priceValue: '1.234.567', centPriceValue: '50' },
  ],
  ['a price may be a text', { PremioLordoAnnuo: '1.240' }, { priceValue: '1.240', centPriceValue: '00' }],
  ['a price under one euro is not shown', { PremioLordoAnnuo: 0.4 }, noPrice],
  [
    'savings show their value',
    { ...savings, ...worth('12450.75', '1'), CumuloPremi: 2500 },
    { priceLabel: 'Valore di riscatto', priceValue: '12.450', centPriceValue: '75' },
  ],
  [
    'savings without a value show the sum of the premiums',
    { ...savings, ...worth(''), CumuloPremi: 2500 },
    { priceLabel: 'Valore di riscatto', priceValue: '2.500', centPriceValue: '00' },
  ],
  ['savings with a value of 0 show no price', { ...savings, ...worth('0'), CumuloPremi: 2500 }, noPrice],
  [
    'a car shows its model',
    { ...plate, Modello: 'PANDA' },
    { infoLabel: 'Modello: ', infoValue: 'FIAT PANDA' },
  ],
  ['a car without its full model shows its plate', plate, { infoLabel: 'Targa: ', infoValue: 'GA123BC' }],
  [
    'a home shows its town',
    { Indirizzo: '', Comune: 'REGGIO EMILIA', NumeroPolizza: '1' },
    { infoLabel: 'Indirizzo: ', infoValue: 'Reggio Emilia' },
  ],
  [
    'other policies show their number',
    { NumeroPolizza: '1/2' },
    { infoLabel: 'Numero polizza: ', infoValue: '1/2' },
  ],
])('%s', (_, record, expected) => {
  expect(read(record)).toMatchObject(expected);
});

const isoDateIn = (days: number) => addTo(today(), days);
const inForce = (days: number) => ({
  InVigore: true,
  DataScadenza: isoDateIn(days).format('YYYY-MM-DDTHH:mm:ss'),
});
const button = (Tipo: string, dataScadenza = '') =>
  new InsuranceButtonModel({
    ChiavePolizza: 'K',
    Tipo,
    InfoAddizionali: [{ Chiave: 'dataScadenza', Valore: dataScadenza }],
  });
const boxOf = (card: InsuranceCardModel) => card.button?.info.additionalInfo.scatolaNera;

test.each<[string, Partial<InsuranceRecord>, InsuranceButtonModel[], Partial<InsuranceCardModel>]>([
  [
    'a policy warns 44 days before its end',
    inForce(44),
    [],
    { warning: true, documentLock: false, expiredDate: isoDateIn(44).format('DD/MM/YYYY') },
  ],
  ['a policy does not warn 45 days before its end', inForce(45), [], { warning: false }],
  ['an archived policy does not warn', { ...inForce(-9), InVigore: false }, [], { warning: false }],
  [
    'the date of the button replaces that of the policy',
    inForce(1),
    [button(BTT_PAGA_RATA)],
    { warning: false, expiredDate: '' },
  ],
  [
    'of two buttons, the first is used',
    inForce(99),
    [button(BTT_CONCLUDI_ACQUISTO, isoDateIn(1).format('DD/MM/YYYY')), button(BTT_PAGA_RATA)],
    { warning: true, documentLock: true },
  ],
])('%s', (_, record, buttons, expected) => {
  expect(addButtons(read(record), buttons)).toMatchObject({ id: 'K', ...expected });
});

test('only a renewal button gets the black box', () => {
  const card = read({ CodiceTipoScatolaNera: '01' });
  expect([BTT_RINNOVO, BTT_PAGA_RATA].map((type) => boxOf(addButtons(card, [button(type)])))).toEqual([
    '01',
    undefined,
  ]);
});

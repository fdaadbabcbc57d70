import { mockDevice } from '@/platform/testing';
import { BlackBoxType } from '../vocabulary/blackBoxType';
import { info } from '../vocabulary/testing';
import type { DetailRecord, GoodRecord } from './detailRecord';
import { InsuranceDetailModel } from './insuranceDetail';
import { minimalDetailRecord } from './testing';

const read = (parts: Partial<DetailRecord>) =>
  new InsuranceDetailModel({ ...minimalDetailRecord, ...parts }, undefined, 'K');

const goods = (...ListaBeni: Partial<GoodRecord>[]) => ({
  BeniAssicurati: { ListaBeni: ListaBeni.map((good) => ({ RamiGaranzie: [], ...good })) },
});

const insured = (NomeAssicurato?: string) => ({ NomeAssicurato });
const cover = (Descrizione: string) => ({ CodiceRamo: '0', Garanzie: [{ Descrizione }] });

const pay = (StatoPagamento: string, Importo: string | number, DataPagamento?: string) => ({
  StatoPagamento,
  Importo,
  DataPagamento,
});

test.each<[string, Partial<DetailRecord>, Partial<InsuranceDetailModel>]>([
  [
    'an empty record has defaults',
    {},
    {
      key: 'K',
      isActive: true,
      labelWebType: 'ALTRO',
      isInsured: true,
      insuranceCash: false,
      additionalInfo: undefined,
      annualPrize: '',
      prizeLabel: '-',
      taxLabel: undefined,
      formattedExpiredDate: '',
      plates: undefined,
    },
  ],
  [
    'null values are read like missing ones',
    JSON.parse('{ "InfoAddizionali": null, "EtichettaWeb": null, "Premio": null, "CalcoloValori": null }'),
    { additionalInfo: undefined, insuranceCash: false, annualPrize: '', valuesSaves: undefined },
  ],
  [
    'a nickname replaces the product name, even if it is empty',
    { NomeProdotto: 'Casa', NicknamePolizza: '' },
    { name: '', productName: 'Casa' },
  ],
  [
    'amounts are shown in euros',
    { Premio: { Importo: '1234,5', ImportoTasse: '12,30' } },
    { annualPrize: '1234,5', prizeLabel: '1.234,50 €', taxLabel: 'di cui tasse 12,30 €' },
  ],
  [
    'amounts may be numbers',
    {
      Premio: { Importo: 1250.5, ImportoTasse: 1000 },
      CalcoloValori: { ListaValori: [{ EtichettaImporto: 'Totale', Importo: 1.125 }] },
      Pagamenti: { ListaPagamenti: [pay('DA PAGARE', 80, '12/05/2024')] },
    },
    {
      prizeLabel: '1.250,50 €',
      taxLabel: 'di cui tasse 1.000,00 €',
      valuesSaves: [{ label: 'Totale', value: '1,13 €' }],
      pendingPaymentsInfo: [
        { label: 'Da pagare', value: '12/05/2024' },
        { label: 'Importo da pagare', value: '80,00 €' },
      ],
    },
  ],
  [
    'of two values with the same key, the last is used',
    {
      InfoAddizionali: [
        { Chiave: 'contoPolizzaCash', Valore: 'true' },
        { Chiave: 'contoPolizzaCash', Valore: 'false' },
        { Chiave: 'lineeCuralis', Valore: 'Oro; Argento ; ;' },
      ],
    },
    { insuranceCash: false, linesCuralis: ['Oro', 'Argento'] },
  ],
  [
    'cars have plates and covers',
    goods(
      { MarcaModelloOTarga: 'FIAT, PANDA, GA1', RamiGaranzie: [cover('CRISTALLI')] },
      { MarcaModelloOTarga: 'GA2', RamiGaranzie: [cover('Guasti accidentali')] },
      { MarcaModelloOTarga: ',GA1', RamiGaranzie: [cover('Furto')] },
    ),
    {
      plates: ['GA1', 'GA2', 'GA1'],
      models: ['FIAT, PANDA', '', ''],
      numberOfPlates: 3,
      glasses: true,
      kasko: true,
      guarantees: [
        { plate: 'GA1', values: [{ name: 'Cristalli' }, { name: 'Furto' }] },
        { plate: 'GA2', values: [{ name: 'Guasti accidentali' }] },
      ] as InsuranceDetailModel['guarantees'],
    },
  ],
  [
    'insured persons are listed if all have a name',
    goods(insured('ANNA  DE rossi;')),
    { insureds: ['Anna  De Rossi'], familyData: undefined },
  ],
  [
    'insured persons are not listed if one has no name',
    goods(insured('ANNA'), insured()),
    { insureds: undefined },
  ],
  [
    'a family has the names that its health network needs',
    { ...goods(insured('Anna Rossi;'), insured(' ; ')), ...info({ prodottoCuralis: 'true' }) },
    { familyData: ['Anna Rossi'] },
  ],
  [
    'the latest payment due is first',
    {
      Pagamenti: {
        ListaPagamenti: [
          pay('DA PAGARE', '1.234,5', '12/05/2024'),
          pay('PAGATO', '1', '2026-01-01T00:00:00'),
          pay('Da pagare', '1'),
          pay('IN ATTESA  DI VERIFICA', 'N/D', '2025-01-31T00:00:00'),
          pay('da pagare', '', '30/06/2024'),
        ],
      },
    },
    {
      pendingPaymentsInfo: [
        { label: 'In attesa  di verifica', value: '31/01/2025' },
        { label: 'Importo in attesa  di verifica', value: 'N/D' },
        { label: 'Da pagare', value: '30/06/2024' },
        { label: 'Importo da pagare', value: 'n/d' },
        { label: 'Da pagare', value: '12/05/2024' },
        { label: 'Importo da pagare', value: '1.234,50 €' },
      ],
    },
  ],
  [
    'rows of the registry contain further data',
    {
      Anagrafica: {
        ListaValori: [
          { Testo: 'Data Sospensione  Polizza', Valore: '01/02/2026' },
          { Testo: 'Frazionamento', Valore: 'Mensile' },
        ],
      },
    },
    { suspensionDate: '01/02/2026', fraction: 'Mensile' },
  ],
  [
    'the insured person cannot change a life policy',
    { Settore: 'V', TipoLegame: 'ASSICURATO' },
    { isArdeno: true },
  ],
  [
    'the policyholder can change a life policy',
    { Settore: 'V', TipoLegame: 'CONTRAENTE' },
    { isArdeno: false },
  ],
  [
    'a policy has the type of its black box',
    { DescrizioneTipoScatolaNera: 'Box OCTO' },
    { blackBox: BlackBoxType.octo },
  ],
  [
    'a pension has its funds',
    {
      ...info({ tipoContrattoVitaPip: '04', numerorichiesteQuestionarioIorp: '2' }),
      Fondi: { Fondi: [{ CodiceFondo: '816', DescrizioneFondo: 'LINEA PRUDENTE', Percentuale: '60' }] },
    },
    {
      iorpProduct: '04R',
      branchCode: '04',
      iorpExtension: {
        questionnaireAlertCounter: '2',
        funds: [{ code: '816', title: 'Linea Prudente', percentage: '60' }],
      },
    },
  ],
  ['an unknown contract is no pension', info({ tipoContrattoVitaPip: '07' }), { iorpExtension: undefined }],
  ['an empty list of funds is left out', { Fondi: { Fondi: [] } }, { funds: undefined }],
  [
    'a policy has the links to its refunds',
    { ListaPulsantiOD: [{ Codice: 'CONSULTAZIONE_RIMBORSI', Url: 'https://refunds' }] },
    { buttonsOD: { openAccident: undefined, consultAccident: 'https://refunds' } },
  ],
])('%s', (_, parts, expected) => {
  expect(read(parts)).toMatchObject(expected);
});

test('some pensions of Lusenta are managed in a separate portal', () => {
  const isPrevinet = () => read({ CodiceTariffa: 'ICLPIP' }).isPrevinet;
  expect(isPrevinet()).toBe(false);
  mockDevice({ company: '3' });
  expect(isPrevinet()).toBe(true);
});

test.each([undefined, {}])(
  'a policy without its list of insured goods (%j) is rejected',
  (BeniAssicurati) => {
    expect(() => read({ BeniAssicurati })).toThrow();
  },
);

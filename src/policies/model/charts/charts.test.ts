import type { ChartPoint } from './chartPoint';
import { InsuranceChartModel, type QuotationsRecord } from './insuranceChart';
import { LusentaChartModel } from './lusentaChart';
import type { BlockRecord } from './quotations';

jest.mock('@/ui/theme', () => ({ ...jest.requireActual('@/ui/theme'), screenWidth: 390 }));

/** Each row has two labels, followed by its values. */
const block = (title: string, axis: string, columns: string[], ...rows: string[][]): BlockRecord => ({
  Grafico: { TitoloGrafico: title, LabelAsseX: axis },
  ValoriGriglia: {
    Righe: rows.map(([LabelRiga, LabelRiga2, ...Valori]) => ({ LabelRiga, LabelRiga2, Valori })),
  },
  ValoriColonne: { AltreColonne: { Colonne: columns.map((Testo) => ({ Testo })) } },
});

const show = (points: ChartPoint[]) =>
  points.filter(({ year }) => year > 0).map(({ label, values }) => `${label}: ${values.join(' ')}`);

const year = (number: number, ...rows: string[][]) =>
  block(`(Anno ${number})`, 'Mese', ['LINEA PRUDENTE', 'INDICE'], ...rows);

const rates = ['2023', '2022', '2021'];

test.each<[string, Partial<QuotationsRecord>, string, string[], string[], number[]]>([
  [
    'a fund, month by month',
    {
      QuotazioniFondoComune: [
        year(2023, ['1', 'Gennaio', '1.010,5', 'n.d.'], ['2', 'Febbraio', 'n.d.', '3']),
        year(2022, ['1', 'Gennaio', '', '9,25'], ['2', 'Febbraio', 'one of two']),
        {},
      ],
    },
    '€',
    ['Linea prudente', 'Indice'],
    ['Gen 2022: 0 9.25', 'Gen 2023: 1010.5 '],
    [2022, 2023],
  ],
  [
    'a fund, week by week',
    { QuotazioniFondoComune: [block('(Anno 2023)', 'SETTIMANA', ['A'], ['Settimana 05/01', '', '1'])] },
    '€',
    ['A'],
    ['05\ngen: 1'],
    [2023],
  ],
  [
    'a separate management with one rate a year',
    {
      QuotazioniFondoComune: [],
      QuotazioniGestioneSeparata: [block('', 'Anno', ['TASSO'], ...rates.map((rate) => [rate, '', '2,1']))],
    },
    '%',
    ['Tasso'],
    ['2021: 2.1', '2022: 2.1', '2023: 2.1'],
    [2021, 2022, 2023],
  ],
  [
    'a separate management with two',
    {
      QuotazioniGestioneSeparata: [
        block('', 'Anno', ['LORDO', 'NETTO'], ...rates.map((rate) => [rate, '', '3', '2'])),
      ],
    },
    '%',
    ['Tasso'],
    ['Lordo 2021: 3', 'Netto 2021: 2', 'Lordo 2022: 3', 'Netto 2022: 2', 'Lordo 2023: 3', 'Netto 2023: 2'],
    [2023, 2022, 2021],
  ],
])('creates the chart of %s', (_, record, scaleValue, chartKeys, points, years) => {
  const chart = new InsuranceChartModel(record as QuotationsRecord);
  expect(chart).toMatchObject({ scaleValue, chartKeys, years });
  expect(show(chart.chartValues)).toEqual(points);
});

test('each point has a cell with its neighbours and the common scale', () => {
  const rows = ['5', '0', '20'].map((value) => ['1', 'Gennaio', value, '-3']);
  const { data, numberOfEmpty } = new InsuranceChartModel({
    QuotazioniFondoComune: [year(2023, ...rows)],
    QuotazioniGestioneSeparata: [],
  });
  expect(numberOfEmpty).toBe(6);
  expect(data).toHaveLength(6 + 3 + 1);
  expect(data[7]).toMatchObject({
    prevElement: { values: [5, undefined] },
    currentElement: { values: [0, undefined] },
    nextElement: { values: [20, undefined] },
    minValue: 5,
    maxValue: 20,
    itemIndex: 7,
  });
  expect([data[0].prevElement, data[9].nextElement]).toEqual([undefined, undefined]);
  expect(new Set(data.map(({ id }) => id)).size).toBe(data.length);
});

test('the scale of yields includes losses, and years without a yield are left out', () => {
  const { chartValues, data } = new InsuranceChartModel({
    QuotazioniGestioneSeparata: [
      block('', 'Anno', ['TASSO'], ['2023', '', 'n.d.'], ['2022', '', '-1'], ['2021', '', '-3,1']),
    ],
  });
  expect(show(chartValues)).toEqual(['2021: -3.1', '2022: -1']);
  expect(data[0]).toMatchObject({ minValue: -3.1, maxValue: -1 });
});

const detail = [
  "FundA=[['01-May-2022',200,-4.5],['01-Jan-2023',300.5,0],['01-Feb-2023',-1,-1]]",
  'msg_info=Valori indicativi',
  "IndexB=[['01-May-2022',250,1],['01-Jan-2023',260,2],['01-Feb-2024',270,3]]",
].join(';');

test("creates the chart of a policy's value, with all lines together and each separately", () => {
  const chart = new LusentaChartModel({ Detail: detail });
  expect(chart).toMatchObject({ chartKeys: ['FundA', 'IndexB'], years: [2022, 2023, 2024] });
  expect(show(chart.chartValues)).toEqual(['mag 2022: 200 250', 'gen 2023: 300.5 260', 'feb 2023:  270']);
  expect(show(chart.percentageValues)).toEqual(['mag 2022: -4.5 1', 'gen 2023: 0 2', 'feb 2023:  3']);
  expect(chart.linesChartValues.map(show)[1]).toHaveLength(3);
  expect(chart.linesPercentageValues.map(show)[0]).toEqual(['mag 2022: -4.5', 'gen 2023: 0', 'feb 2023: ']);
  expect(chart.data[0]).toMatchObject({ minValue: 198, maxValue: 300.5 });
  expect(chart.percentageData[0]).toMatchObject({ minValue: -4.545, maxValue: 3 });
  expect(chart.linesData[1][0]).toMatchObject({ minValue: 247.5, maxValue: 270 });
});

test.each([
  ['an empty response', ''],
  ['an entry without values', 'FundA'],
  [
    'a line that is shorter than the others',
    "A=[['01-May-2022',1,1],['01-Jun-2022',1,1]];B=[['01-May-2022',1,1]]",
  ],
])('rejects %s', (_, Detail) => {
  expect(() => new LusentaChartModel({ Detail })).toThrow();
});

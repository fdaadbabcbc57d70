import { clock } from '@/core/clock';
import { mockDevice } from '@/platform/testing';
import { getDocumentsByCategory } from './documentsByCategory';
import { IorpDetailExtensionModel } from './iorpDetailExtension';
import { getOrderedTabs } from './orderedTabs';
import { mapProgrammedInvestmentProfile } from './supplementaryPension';

const read = (parts: Partial<ConstructorParameters<typeof IorpDetailExtensionModel>[0]>) =>
  new IorpDetailExtensionModel({ iorpProduct: '06', ...parts });

test('paid premiums are those that had a due date, the earliest first', () => {
  const { supplementaryPension } = read({
    supplementaryPensionSchema: {
      PremiPagati: [
        { DataScadenzaRata: '2025-02-01T00:00:00', ImportoLordo: '2' },
        { ImportoLordo: '3' },
        { DataScadenzaRata: '2024-11-30T00:00:00', ImportoLordo: '1' },
      ],
      DataIscrizioneFondoPensione: '2020-01-31T00:00:00',
    },
  });
  expect(supplementaryPension).toMatchObject({
    payedPremiums: [
      { expiringDate: '30/11/2024', amountGross: '1' },
      { expiringDate: '01/02/2025', amountGross: '2' },
    ],
    pensionFundStartingDate: '31/01/2020',
    supplementaryPensionStartingDate: undefined,
  });
});

test.each([
  ['0', 'NESSUNO'],
  ['1', 'EQUILIBRIO'],
  ['2', 'EVOLUZIONE'],
  ['3', 'EQUILIBRIO'],
  ['4', 'EVOLUZIONE'],
  ['5', 'NON PREVISTO'],
  ['', 'NON PREVISTO'],
  [undefined, 'NON PREVISTO'],
])('the investment profile %p is %s', (profile, label) => {
  expect(mapProgrammedInvestmentProfile(profile)).toBe(label);
});

test.each([
  ['2020-05-10T18:00:00', true],
  ['2020-05-11T00:00:00', false],
  ['', false],
  [undefined, false],
])('a pension since %p offers its questionnaire: %p', (validityDate, isOffered) => {
  clock.now = () => new Date(2023, 4, 10, 9).getTime();
  expect(read({ validityDate }).questionnaireVisibility).toBe(isOffered);
});

const funds = { Fondi: [{ CodiceFondo: '816', DescrizioneFondo: 'LINEA PRUDENTE', Percentuale: '60' }] };
const nameless = { Fondi: [{ CodiceFondo: '816', DescrizioneFondo: '-1', Percentuale: '-1' }] };
const prudent = { code: '816', title: 'Linea Prudente', percentage: '60' };

test.each([
  ['1', '06', funds, [prudent]],
  ['1', '06', undefined, []],
  ['1', '06', nameless, [{ code: '816', title: '' }]],
  ['1', '04T', funds, [{ code: '14R', title: 'Fondo Previdenza Corvena', percentage: '100' }]],
  ['3', '04T', undefined, [{ code: '14I', title: 'Lusenta Linea Previdenza', percentage: '100' }]],
] as const)('company %s reads the funds of a pension %s', (company, iorpProduct, record, expected) => {
  mockDevice({ company });
  expect(read({ iorpProduct, funds: record }).funds).toEqual(expected);
});

test('documents are added to the lists of the wanted categories', () => {
  const old = { title: 'Vecchia', link: '/old' };
  const initial = { news: [old] };
  const documents = [
    { CategoriaDocumento: 'NEWS', Etichetta: 'Nuova', Link: '/new' },
    { CategoriaDocumento: 'altridocumenti', Etichetta: 'Altro', Link: '/other' },
    { Etichetta: 'Senza categoria' },
  ];
  expect(getDocumentsByCategory(initial, documents, ['news'])).toEqual({
    news: [old, { title: 'Nuova', link: '/new' }],
  });
  expect(initial).toEqual({ news: [old] });
});

test('the tabs of a pension are in their own order', () => {
  const tabs = ['registry', 'guarantees', 'unknown', 'funds', 'Documents'].map((key) => ({ key }));
  expect(getOrderedTabs(tabs).map(({ key }) => key)).toEqual([
    'funds',
    'registry',
    'guarantees',
    'Documents',
  ]);
});

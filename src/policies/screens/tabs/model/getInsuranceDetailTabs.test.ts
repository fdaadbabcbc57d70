import { failed, idle, loading } from '@/core/loadState';
import type { RootState } from '@/core/state';
import type { DetailRecord, FundRecord } from '@/policies/model/detail/detailRecord';
import { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { minimalDetailRecord } from '@/policies/model/detail/testing';
import type { PensionRecord } from '@/policies/model/pension/pensionRecord';
import type { OpenPolicyState } from '@/policies/model/openPolicy/state';
import { info } from '@/policies/model/vocabulary/testing';
import type { DetailTab, TabKey } from './detailTab';
import { getInsuranceDetailTabs } from './getInsuranceDetailTabs';

const pensionProduct = info({ tipoContrattoVitaPip: '06' });
const savings = { EtichettaWeb: 'Per il risparmio' };

const holdPolicy = (record: Partial<DetailRecord>, parts: Partial<OpenPolicyState> = {}) => {
  const data = new InsuranceDetailModel({ ...minimalDetailRecord, ...record }, true, 'K');
  const others = {
    agency: idle,
    documents: { ...idle, data: [] },
    funds: idle,
    chart: idle,
    counterValueChart: idle,
  };
  const insurance = { detail: { ...idle, data }, ...others, ...parts };
  return { insurances: { insurance } } as unknown as RootState;
};

const titlesOf = (...policy: Parameters<typeof holdPolicy>) =>
  getInsuranceDetailTabs(holdPolicy(...policy)).map(({ title }) => title);

const contentOf = <Key extends TabKey>(key: Key, ...policy: Parameters<typeof holdPolicy>) => {
  const tabs: DetailTab[] = getInsuranceDetailTabs(holdPolicy(...policy));
  return (tabs.find((tab) => tab.key === key) as DetailTab<Key> | undefined)?.data;
};

const fund = (DescrizioneFondo: string, more: Partial<FundRecord> = {}): FundRecord => ({
  CodiceFondo: DescrizioneFondo,
  DescrizioneFondo,
  Quote: '712.331',
  ...more,
});
const funds = (...Fondi: FundRecord[]) => ({ funds: { ...idle, data: { Fondi } } });

test.each<[string, Parameters<typeof holdPolicy>, string]>([
  ['a car', [{ EtichettaWeb: "Per l'auto" }, funds(fund('A'))], 'Anagrafica, Garanzie, Documenti'],
  [
    'a car whose documents are loading',
    [{ EtichettaWeb: "Per l'auto" }, { documents: loading }],
    'Anagrafica, Garanzie, Documenti, Altri documenti',
  ],
  [
    'a policy without a product line',
    [{}, funds(fund('A'))],
    'Anagrafica, Garanzie, Situazione fondo, Documenti',
  ],
  ['savings', [savings, funds(fund('A'))], 'Situazione fondo, Anagrafica, Documenti'],
  ['savings without funds', [savings, funds()], 'Anagrafica, Documenti'],
  [
    'savings with only a chart',
    [savings, { funds: failed, chart: loading }],
    'Situazione fondo, Anagrafica, Documenti',
  ],
  ['savings without a chart', [savings, { chart: failed }], 'Anagrafica, Documenti'],
  [
    'a pension',
    [{ EtichettaWeb: 'Per la previdenza complementare', ...pensionProduct }, { documents: failed }],
    'Anagrafica, Info aggiuntive, Documenti, Altri documenti, Novità',
  ],
  [
    'a pension sold under another line',
    [{ EtichettaWeb: "Per l'auto", ...pensionProduct }],
    'Anagrafica, Garanzie, Info aggiuntive, Documenti, Novità',
  ],
])('the detail page has the right tabs for %s', (_, policy, expected) => {
  expect(titlesOf(...policy).join(', ')).toBe(expected);
});

test("the registry starts with the policy's agency, and leaves out empty rows", () => {
  const record = {
    Anagrafica: {
      ListaValori: [
        { Testo: 'AGENZIA', Valore: '134' },
        { Testo: 'CLASSE DI MERITO', Valore: '0' },
        { Testo: 'VINCOLO', Valore: '' },
      ],
    },
    ...info({ numeroPolizzaExZepta: 'ZP-1' }),
  };
  const own = [
    { label: 'Classe di merito', value: '0' },
    { label: 'Numero polizza originale', value: 'ZP-1' },
  ];
  const agency = { ...idle, data: { entityName: 'Agenzia di Verona' } } as OpenPolicyState['agency'];

  expect(contentOf('registry', record, { agency: failed })).toEqual(own);
  expect(contentOf('registry', record, { agency: loading })).toEqual([
    { label: 'Agenzia', loading: true },
    ...own,
  ]);
  expect(contentOf('registry', record, { agency })?.[0]).toMatchObject({ value: 'Agenzia di Verona' });
});

test('funds with a missing value are last, and their amounts have the same format', () => {
  const found = contentOf(
    'funds',
    savings,
    funds(
      fund('A', { Percentuale: '60.5', ValoreUnitario: '10.487', Controvalore: '12.450,75' }),
      fund('B', { Percentuale: '0', Quote: '-1', Controvalore: '-1' }),
      fund('C', { Controvalore: '7470.4' }),
    ),
  );
  expect(
    found?.map(({ title, totalValue, data }) => [title, totalValue, ...data.map((row) => row.value)]),
  ).toEqual([
    ['A', '12.450,75 €', '60,5%', '712,33', '10,49 €'],
    ['C', '7.470,40 €', '712,33', '-'],
    ['B', '-', '-', '-'],
  ]);
});

const documents = {
  ...idle,
  data: [undefined, 'Fondo', 'NEWS', 'altridocumenti', 'scaricabileiorp', 'polizza'].map((category) => ({
    CategoriaDocumento: category,
    Etichetta: category ?? 'senza',
    Link: '/1',
  })),
};

test.each<[string, Partial<DetailRecord>, string[]]>([
  ['a pension', pensionProduct, ['senza polizza', 'Fondo', 'scaricabileiorp altridocumenti', 'NEWS']],
  ['any other policy', {}, ['senza NEWS scaricabileiorp polizza', 'Fondo', 'altridocumenti', '']],
])('each document of %s is in exactly one list', (_, record, expected) => {
  const [contractual, related] = contentOf('Documents', record, { documents })!;
  const others = contentOf('iorp-documents', record, { documents });
  const news = contentOf('News', record, { documents });
  const lists = [contractual, related, others, news];
  expect(lists.map((list) => (list ?? []).map(({ title }) => title).join(' '))).toEqual(expected);
});

test.each<[string, Partial<PensionRecord>, string[]]>([
  ['without the additional cover', { DescrizioneTipologiaComplementare: 'Invalidità' }, ['NESSUNO']],
  [
    'with the additional cover',
    { DescrizioneTipologiaComplementare: 'Invalidità', PresenteCoperturaComplementare: 'Sì' },
    ['NESSUNO', 'Invalidità'],
  ],
  ['with notes', { NoteSuDesignato: ['uno', '', 'due'] as never }, ['NESSUNO', 'uno, due']],
])('the additional data of a pension %s leaves out empty rows', (_, record, values) => {
  const PrevidenzaComplementare = { PremiPagati: [], ProfiloDiInvestimentoProgrammato: '0', ...record };
  const rows = contentOf('iorp-additional-info', { ...pensionProduct, PrevidenzaComplementare });
  expect(rows?.map(({ value }) => value)).toEqual(values);
});

test('a tab stays the same while only others change', () => {
  const { insurance } = holdPolicy({}).insurances;
  const [before, after] = [insurance, { ...insurance, documents: loading }].map((open) =>
    getInsuranceDetailTabs({ insurances: { insurance: open } } as unknown as RootState),
  );
  expect(after[0]).toBe(before[0]);
  expect(after).not.toBe(before);
});

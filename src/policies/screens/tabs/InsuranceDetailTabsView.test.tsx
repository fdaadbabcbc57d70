import { fireEvent, render, screen } from '@testing-library/react';
import { failed, idle } from '@/core/loadState';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import type { DetailRecord, GoodRecord } from '@/policies/model/detail/detailRecord';
import { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { minimalDetailRecord } from '@/policies/model/detail/testing';
import type { OpenPolicyState } from '@/policies/model/openPolicy/state';
import { insurancesInitialState } from '@/policies/model/state';
import { InsuranceDetailTabsView } from './InsuranceDetailTabsView';

jest.mock('@/platform/thirdParty/analytics');

const good = (plate: string, guarantee: string): GoodRecord => ({
  NomeAssicurato: 'ELISA ROSSI;',
  MarcaModelloOTarga: `FIAT PANDA, ${plate}`,
  RamiGaranzie: [{ CodiceRamo: '0', Garanzie: [{ Descrizione: guarantee, ValAss: '9800' }] }],
});

const cars = [good('GA123BC', 'FURTO'), good('GB210RS', 'KASKO')];

const car: DetailRecord = {
  ...minimalDetailRecord,
  EtichettaWeb: "Per l'auto",
  BeniAssicurati: { ListaBeni: cars },
};

const savings: DetailRecord = { ...car, EtichettaWeb: 'Per il risparmio' };

const chart = { ...idle, data: {} } as OpenPolicyState['chart'];
const documents = {
  ...idle,
  data: [
    { Etichetta: 'Condizioni', Link: 'https://a.it/1' },
    { Etichetta: 'Copia', Link: 'https://a.it/1' },
    { Etichetta: 'Smarrito' },
  ],
};

const open = (record: DetailRecord, tab: string, parts: Partial<OpenPolicyState> = {}) => {
  const detail = { ...idle, data: new InsuranceDetailModel(record, true, 'K') };
  const insurance = { ...insurancesInitialState.insurance, detail, documents, ...parts };
  const { actions, wrapper } = mockStore({ insurances: { ...insurancesInitialState, insurance } });
  const { screens } = mockNavigator();
  render(<InsuranceDetailTabsView startScrollGuide={false} />, { wrapper });
  fireEvent.click(screen.getByRole('button', { name: tab }));
  return { actions, screens };
};

test.each<[string, string, DetailRecord, string, object]>([
  [
    'Documenti',
    'Condizioni',
    car,
    'download',
    { name: 'AssetReader', params: { type: 'url', uri: 'https://a.it/1', title: 'Condizioni' } },
  ],
  [
    'Garanzie',
    'Kasko',
    car,
    'interaction',
    { name: 'WarrantyDetail', params: { name: 'Kasko', icon: 'ic_garanzia_collisione' } },
  ],
  ['Anagrafica', 'Visualizza assicurati', car, 'POST_ENCRYPT_LOADING', { name: 'Insureds' }],
  ['Situazione fondo', 'Visualizza quotazioni', savings, 'POST_ENCRYPT_LOADING', { name: 'InsuranceChart' }],
])(
  'the tab "%s" opens "%s", and analytics or the encryption is called',
  (tab, name, record, event, route) => {
    jest.mocked(logEvent).mockClear();
    const { screens, actions } = open(record, tab, { chart });
    fireEvent.click(screen.getByText(name));
    expect(screens).toMatchObject([route]);
    const logged = jest.mocked(logEvent).mock.calls.map(([called]) => called);
    expect([...logged, ...actions.map(({ type }) => type)]).toEqual([event]);
  },
);

test.each([
  ['of two cars', cars, ['Targa - GA123BC', 'Targa - GB210RS']],
  ['of one car', cars.slice(0, 1), []],
])('guarantees %s are grouped by these plates', (_, ListaBeni, plates) => {
  open({ ...car, BeniAssicurati: { ListaBeni } }, 'Garanzie');
  expect(screen.queryAllByText(/^Targa - /).map(({ textContent }) => textContent)).toEqual(plates);
});

test('a document without an address opens nothing', () => {
  const { screens } = open(car, 'Documenti');
  fireEvent.click(screen.getByText('Smarrito'));
  expect(screens).toEqual([]);
});

test.each([
  [failed, 'Si è verificato un errore durante il caricamento dei documenti'],
  [{ ...idle, data: [] }, 'Non sono presenti documenti'],
])('both document lists explain why they are empty', (slice, text) => {
  open(car, 'Documenti', { documents: slice });
  expect(screen.getAllByText(text)).toHaveLength(2);
});

import { act, fireEvent, render, screen } from '@testing-library/react';
import { idle, loading } from '@/core/loadState';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { AccidentModel } from '@/policies/model/claims/accident';
import { insurancesInitialState } from '@/policies/model/state';
import { AccidentsArchive } from './AccidentsArchive';
import { RelatedAccidents } from './RelatedAccidents';

jest.mock('@/platform/thirdParty/analytics');

const NONE = 'Nessun sinistro presente';

const claim = (ChiavePolizza: string, NomeProdotto: string, EtichettaWeb: string, EsitoSinistro = 'CHIUSO') =>
  new AccidentModel(
    { ChiaveSinistro: `S/${ChiavePolizza}`, ChiavePolizza, NomeProdotto, EtichettaWeb, EsitoSinistro },
    undefined,
    '0' as never,
  );

const car = claim('P1', 'Guida Serena', "Per l'auto");
const paidCar = claim('P1', 'Guida Pagata', "Per l'auto", 'EMISSIONE MANDATO');
const home = claim('P2', 'Casa Protetta', 'Per la casa');

const openArchive = (accidents: AccidentModel[]) => {
  const { screens } = mockNavigator();
  const insurances = { ...insurancesInitialState, loadAccidents: false, accidents };
  render(<AccidentsArchive />, { wrapper: mockStore({ insurances, auth: {} }).wrapper });
  return screens;
};

const choose = (field: RegExp, option: string) => {
  fireEvent.click(screen.getByRole('combobox', { name: field }));
  act(() => screen.getAllByText(option).at(-1)!.click());
};

const shown = () => [car, paidCar, home].filter((one) => screen.queryByText(one.insuranceTitle!));

test('the archive can be filtered by category, by policy, or by both', () => {
  const screens = openArchive([car, paidCar, home]);
  choose(/^Categoria/, 'Auto e viaggi');
  expect(shown()).toEqual([car, paidCar]);
  expect(logEvent).toHaveBeenCalledWith('filtro_preventivatore', { filtro: '0' });

  fireEvent.click(screen.getByRole('button', { name: 'Polizza Tutte le polizze' }));
  const { callback, insuranceToFilter } = screens[0].params as {
    callback: (key: string, title: string) => void;
    insuranceToFilter: string[];
  };
  expect(insuranceToFilter).toEqual(['P1', 'P2']);
  act(() => callback('P2', 'La mia casa'));
  expect(shown()).toEqual([]);
  expect(screen.getAllByText(NONE)).toHaveLength(3);

  choose(/^Categoria/, 'Tutte le categorie');
  expect(shown()).toEqual([home]);
  choose(/^Polizza La mia casa/, 'Tutte le polizze');
  expect(shown()).toEqual([car, paidCar, home]);
});

test('claims of one category need no filter', () => {
  openArchive([car, paidCar]);
  expect(shown()).toEqual([car, paidCar]);
  expect(screen.queryByText('Categoria')).toBeNull();
  expect(screen.queryByText('Polizza')).toBeNull();
});

test.each([
  ['have their headings while they load', loading, 4, 0],
  ['are listed, and empty lists say so', { ...idle, data: [home] }, 4, 2],
  ['are replaced by a text if there are none', { ...idle, data: [] }, 1, 0],
])('the claims of a policy %s', (_, accidents, headings, emptySections) => {
  const insurance = { detail: idle, accidents };
  render(<RelatedAccidents />, { wrapper: mockStore({ insurances: { insurance } }).wrapper });
  expect(screen.getAllByRole('heading')).toHaveLength(headings);
  expect(screen.queryAllByText(NONE)).toHaveLength(emptySections);
  expect(!!screen.queryByText(/^Non hai nessun sinistro/)).toBe(headings === 1);
});

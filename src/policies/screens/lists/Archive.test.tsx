import { act, fireEvent, render, screen } from '@testing-library/react';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { mockStore } from '@/core/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { insurancesInitialState } from '@/policies/model/state';
import { Archive } from './Archive';

jest.mock('@/platform/thirdParty/analytics');

const { auto, home } = InsuranceTypes;

const open = (...types: InsuranceTypes[]) => {
  const listArchive = types.map((type, index) => ({
    ...new InsuranceCardModel({ ChiavePolizza: String(index), NomeProdotto: `Polizza ${index}` }),
    type,
    isActive: false,
  }));
  const insurances = { ...insurancesInitialState, loadArchive: false, listArchive };
  render(<Archive />, { wrapper: mockStore({ insurances, auth: {} }).wrapper });
};

const categories = () => screen.getAllByRole('heading').map(({ textContent }) => textContent);

test('the archive shows the category that is chosen, or all that hold policies', () => {
  open(auto, auto, home);
  expect(categories()).toEqual(['Archivio polizze non in vigore', 'Veicoli e viaggi', 'Casa']);
  fireEvent.click(screen.getByRole('combobox'));
  act(() => screen.getAllByText('Casa').at(-1)!.click());
  expect(categories()).toEqual(['Archivio polizze non in vigore', 'Casa']);
  expect(logEvent).toHaveBeenCalledWith('filtro_preventivatore', { filtro: 'casa' });
});

test('policies of a single category have no category filter', () => {
  open(auto);
  expect(categories()).toHaveLength(2);
  expect(screen.queryByRole('combobox')).toBeNull();
});

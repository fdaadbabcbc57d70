import { fireEvent, render, screen } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getValueNotes } from './getValueNotes';
import { InsuranceNotes } from './InsuranceNotes';
import { Insureds } from './Insureds';
import { WarrantyDetail } from './WarrantyDetail';

const route = { key: 'R', params: undefined };

const mockOpenPolicy = (data?: Partial<InsuranceDetailModel>) =>
  mockStore({ insurances: { insurance: { detail: { data } } } });

test.each([
  [
    ['Valore di riscatto lordo', 'Totale Premi', 'Valore caso morte'],
    ['riscatto', 'premi', 'morte'],
  ],
  [['Riscatto', 'Riscatto parziale'], ['riscatto']],
  [
    ['Riscatto dei premi', 'Riscatto dei premi'],
    ['riscatto', 'premi'],
  ],
  [['Rendita'], []],
])('the values %j have one note each, without repetitions', (labels, words) => {
  const notes = getValueNotes(labels.map((label) => ({ label, value: '1,00' })));
  const starts: Record<string, RegExp> = {
    riscatto: /^Il valore di riscatto/,
    premi: /^Il totale premi/,
    morte: /^Il valore caso morte/,
  };
  expect(notes).toEqual(words.map((word) => expect.stringMatching(starts[word])));
});

test.each([
  ['savings', { labelWebType: 'PER_IL_RISPARMIO' }, 4],
  ['a car', { labelWebType: 'PER_L_AUTO' }, 3],
  ['no policy', undefined, 3],
])('the page of notes shows the right ones for %s', (_, policy, notes) => {
  const { wrapper } = mockOpenPolicy(
    policy && { ...policy, valuesSaves: [{ label: 'Totale Premi', value: '1,00 €' }] },
  );
  render(<InsuranceNotes route={route} />, { wrapper });
  screen.getByRole('button', { name: 'Chiudi' });
  expect(screen.getAllByText(/^\d$/)).toHaveLength(notes);
});

const names = ['Elisa', 'Pietro', 'Giada', 'Matteo', 'Noemi', 'Niccolò'];

test('more than five insured persons can be searched, also while few match', () => {
  const { wrapper } = mockOpenPolicy({ insureds: names });
  render(<Insureds route={route} />, { wrapper });
  const field = screen.getByPlaceholderText('Cerca persone');
  fireEvent.change(field, { target: { value: 'NICCOLÒ' } });
  expect(names.filter((name) => screen.queryByText(name))).toEqual(['Niccolò']);
  fireEvent.click(screen.getByRole('button', { name: 'Cancella' }));
  expect(names.filter((name) => screen.queryByText(name))).toEqual(names);
});

test('five insured persons have no search field', () => {
  const { wrapper } = mockOpenPolicy({ insureds: names.slice(1) });
  render(<Insureds route={route} />, { wrapper });
  expect(screen.queryByPlaceholderText('Cerca persone')).toBeNull();
});

test('a guarantee shows its limits one by one, under their own names', () => {
  const limits = [
    { label: 'Per persona', value: '1.500,00' },
    { label: 'Per danno', value: '1.000 €' },
  ];
  const values = [
    { label: 'Massimali', value: limits },
    { label: 'Scoperto', value: '10 %' },
  ];
  const params = { name: 'Rca', icon: 'ic_garanzia_rca', info: { values } } as const;
  render(<WarrantyDetail route={{ key: 'R', params }} />);
  ['Per persona', '1.500,00 €', '1.000 €', '10 %'].forEach((text) => screen.getByText(text));
  expect(screen.queryByText('Massimali')).toBeNull();
});

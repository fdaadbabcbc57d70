import { renderHook } from '@testing-library/react';
import { ClientType } from '@/access/models/clientType';
import type { RootState } from '@/core/state';
import { mockStore } from '@/core/testing';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { mockDevice } from '@/platform/testing';
import type { InsuranceCardModel } from '../cards/insuranceCard';
import { insurancesInitialState, type InsurancesState } from '../state';
import {
  getInsuranceAccidentHealth,
  getInsurancesCardHomeAssistance,
  getInsurancesCardOpenAccident,
} from './eligible';
import { getInsurancesWithRenew } from './renewals';
import { getInsurancesActiveTabs, getInsurancesInactiveTabs } from './tabs';
import { useInsuranceType } from './useInsuranceType';

const { auto, travel, home, family, business, saves, other } = InsuranceTypes;

const card = (type: InsuranceTypes, more: Partial<InsuranceCardModel> = {}) =>
  ({ type, isActive: true, documentLock: false, ...more }) as InsuranceCardModel;

const holding = (list: InsuranceCardModel[], more: Partial<InsurancesState> = {}, clientType?: ClientType) =>
  ({ insurances: { ...insurancesInitialState, list, ...more }, auth: { user: { clientType } } }) as RootState;

const show = (tabs: { title: string; data: unknown[] }[]) =>
  tabs.map(({ title, data }) => `${title} ${data.length}`).join(', ');

const { physicalPerson, giuridicPerson } = ClientType;
const various = [auto, auto, travel, business, business, home, other].map((type) => card(type));

test.each<[string, InsuranceCardModel[], ClientType | undefined, string]>([
  [
    'a person',
    various,
    physicalPerson,
    'Veicoli e viaggi 3, Casa 1, Risparmio 0, Per la previdenza 0, Famiglia 0, Altro 1, Impresa 2',
  ],
  [
    'a company',
    various,
    giuridicPerson,
    'Veicoli e viaggi 3, Impresa 2, Casa 1, Risparmio 0, Per la previdenza 0, Famiglia 0, Altro 1',
  ],
  [
    'a company with as many cars as businesses',
    [card(auto), card(business)],
    giuridicPerson,
    'Impresa 1, Veicoli e viaggi 1, Casa 0, Risparmio 0, Per la previdenza 0, Famiglia 0',
  ],
  [
    'a customer with only a pending purchase and an archived policy',
    [card(business, { documentLock: true }), card(other, { isActive: false })],
    undefined,
    'Veicoli e viaggi 0, Casa 0, Risparmio 0, Per la previdenza 0, Famiglia 0',
  ],
])('the tabs have the right order for %s', (_, cards, clientType, expected) => {
  expect(show(getInsurancesActiveTabs(holding(cards, {}, clientType)))).toBe(expected);
});

test('archived policies have tabs of their own', () => {
  const listArchive = [card(saves, { isActive: false }), card(home)];
  expect(show(getInsurancesInactiveTabs(holding([], { listArchive })))).toMatch(/^Risparmio 1, .*Casa 0/);
});

const products = [
  card(auto),
  card(auto, { productCode: '936A' }),
  card(auto, { isActive: false }),
  card(travel, { productCode: '20' }),
  card(travel, { productCode: '21' }),
  card(home, { productCode: '25' }),
  card(home, { productCode: '200156' }),
  card(home),
  card(family, { productCode: '107' }),
  card(family),
  card(saves),
];

test.each([
  ['1', 'Veicoli e viaggi 2, Casa 1, Famiglia 1, Impresa 0', '107', '25'],
  ['3', 'Veicoli e viaggi 2, Casa 1, Famiglia 2, Impresa 0', undefined, '200156'],
] as const)('company %s offers claims for its own products', (company, groups, health, homes) => {
  mockDevice({ company });
  const state = holding([...products]);
  const opened = getInsurancesCardOpenAccident(state);
  expect(show(opened)).toBe(groups);
  expect(opened[1].data[0].productCode).toBe(homes);
  expect(getInsuranceAccidentHealth(state)[0]?.productCode).toBe(health);
});

test('repairs at home are offered for home products with the right `CodiceLumo`', () => {
  const [code, otherCode] = ['10415', '25'];
  const brings = card(home, { productLumoCode: code });
  const cards = [card(home), card(home, { productCode: code, productLumoCode: otherCode }), brings];
  const state = holding([...cards, card(family, { productLumoCode: code })]);
  expect(getInsurancesCardHomeAssistance(state)).toEqual([brings]);
});

test('nothing is offered for payment while the buttons load', () => {
  const withButton = (type: string) => card(auto, { button: { info: { type } } as never });
  const cards = [withButton('BTT_PAGA_RATA'), withButton('BTT_IN_ATTESA'), card(auto)];
  const getPayable = (loading: boolean) =>
    getInsurancesWithRenew(holding(cards, { buttons: { loading, error: false } }));
  expect([getPayable(true), getPayable(false)]).toEqual([[], [cards[0]]]);
});

test.each([
  [undefined, 3],
  [[auto, home], 1],
  [[], 0],
])('with the types %j, the customer has %d policies', (types, count) => {
  const cards = [card(auto), card(home, { isActive: false }), card(saves)];
  const { result } = renderHook(() => useInsuranceType(types), mockStore(holding(cards)));
  expect(result.current).toHaveLength(count);
});

import { failed, idle, loading } from '@/core/loadState';
import type { RootState } from '@/core/state';
import { getDetailIORPFunds } from './savings';

const data = { Fondi: [{ CodiceFondo: '816', DescrizioneFondo: 'LINEA', Percentuale: '60' }] };

test.each([
  ['has no funds without a pension', undefined, { ...idle, data }, false, []],
  ['is loading with its funds', '06', loading, true, []],
  ['has no funds if they fail to load', '06', failed, false, []],
  ['has the funds of its pension', '06', { ...idle, data }, false, ['816']],
  ['has its fixed fund before the others load', '04T', loading, false, ['14R']],
])('a policy %s', (_, iorpProduct, funds, isLoading, codes) => {
  const state = { insurances: { insurance: { detail: { data: { iorpProduct } }, funds } } };
  const found = getDetailIORPFunds(state as unknown as RootState);
  expect(found.loading).toBe(isLoading);
  expect(found.data?.map(({ code }) => code) ?? []).toEqual(codes);
});

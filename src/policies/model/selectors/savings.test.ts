import { failed, idle, loading } from '@/core/loadState';
import type { RootState } from '@/core/state';
import { getDetailIORPFunds } from './savings';

const data = { Fondi: [{ CodiceFondo: '816', DescrizioneFondo: 'LINEA', Percentuale: '60' }] };

test.each([
  ['no pension', undefined, { ...idle, data }, false, []],
  ['funds on their way', '06', loading, true, []],
  ['funds that failed', '06', failed, false, []],
  ['funds', '06', { ...idle, data }, false, ['816']],
  ['a fund of its own while others load', '04T', loading, false, ['14R']],
])('a policy with %s', (_, iorpProduct, funds, isLoading, codes) => {
  const state = { insurances: { insurance: { detail: { data: { iorpProduct } }, funds } } };
  const found = getDetailIORPFunds(state as unknown as RootState);
  expect(found.loading).toBe(isLoading);
  expect(found.data?.map(({ code }) => code) ?? []).toEqual(codes);
});

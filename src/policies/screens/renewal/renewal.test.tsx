import { act, fireEvent, render, screen } from '@testing-library/react';
import type { encryptAndOpenLoading } from '@/core/encryption/actions';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { createPressedButtonState } from '../additionalInfo/testing';
import { DiscoverRenewal } from './DiscoverRenewal';

const AS_IT_IS = 'Proposta di rinnovo';
const SALE = 'Proposta di vendita';
const sale = { bozzaTvVendibile: 'true', impQuietanza2: '90,00' };

const open = (info: Record<string, string>, Tipo = 'BTT_RINNOVO', ownAgency = '120') => {
  const { actions, wrapper } = mockStore({
    auth: { user: { agencyCode: ownAgency } },
    insurances: createPressedButtonState(Tipo, { dataScadenza: '31/12/2026', ...info }),
  });
  const { screens } = mockNavigator({ top: 'DiscoverRenewal' });
  render(<DiscoverRenewal route={{ key: 'route', params: { insuranceKey: 'A' } }} />, { wrapper });
  return { actions, screens };
};

test.each<[string, Record<string, string>, string[]]>([
  [
    'a whole year',
    { premioLordoAnnuo: '350', importoTotaleTitolo: '350' },
    ['Premio totale 350,00 €', 'Con il premio totale di 350,00\u00A0€ ti verrà rinnovata'],
  ],
  [
    'an instalment',
    { premioLordoAnnuo: '1200', importoTotaleTitolo: '100' },
    ['Premio di Rata 100,00 €', 'Il premio totale di polizza è pari a 1.200,00\u00A0€. Una volta conclusa'],
  ],
  ['an instalment only', { importoTotaleTitolo: '100' }, ['Premio di Rata 100,00 €', 'Una volta conclusa']],
  [
    'new conditions',
    sale,
    ['Premio totale 90,00 €', 'Con il premio totale di 90,00\u00A0€ ti verrà rinnovata'],
  ],
  ['no period', {}, ['Premio totale N/D', 'Una volta conclusa']],
])('a renewal shows the premium that is known for %s', (_, premiums, [price, text]) => {
  open(premiums);
  expect(screen.getByLabelText(new RegExp(`^${price}\\s*$`))).toBeTruthy();
  const normalizer = (content: string) => content;
  expect(screen.getByText((content) => content.startsWith(text), { normalizer })).toBeTruthy();
  expect(document.body.textContent).not.toContain('undefined');
});

test.each<[string, Record<string, string>, string[]]>([
  ['BTT_RINNOVO', {}, [AS_IT_IS]],
  ['BTT_RINNOVO', sale, [AS_IT_IS, SALE]],
  ['BTT_RINNOVO_MEF', sale, [SALE]],
  ['BTT_RINNOVO_MEF', {}, []],
])('the button %s with %j offers the renewals %j', (type, info, offered) => {
  open(info, type);
  expect(screen.queryAllByRole('heading').map(({ textContent }) => textContent)).toEqual(offered);
  expect(screen.queryByText('Non sono presenti pagamenti') !== null).toBe(offered.length === 0);
});

test.each<[string, Record<string, string>, object]>([
  ['a blocked policy', { bloccoIncasso: 'true', canalePolizza: 'TRADIZIONALE' }, { name: 'BlockedRenewal' }],
  [
    'a policy that is paid by transfer',
    { canalePolizza: 'TRADIZIONALE' },
    { name: 'PaymentRenewal', params: { insuranceKey: 'A' } },
  ],
])('the renewal of %s opens its next screen', (_, info, route) => {
  const { screens } = open(info);
  fireEvent.click(screen.getByRole('button'));
  expect(screens).toMatchObject([route]);
});

test('renewal and sale proposal each open their own web page', () => {
  const { actions, screens } = open({ ...sale, bloccoIncasso: 'false' });
  screen.getAllByText('Visualizza dettaglio proposta').forEach((button) => fireEvent.click(button));
  const handOffs = actions as unknown as ReturnType<typeof encryptAndOpenLoading>[];
  expect(handOffs.map(({ payload }) => payload.data)).toEqual([
    expect.stringMatching(/POLIZZA=A&TV=0/),
    expect.stringMatching(/POLIZZA=A&TV=1/),
  ]);
  handOffs[0].payload.open('a+b/c=');
  expect(screens).toMatchObject([
    { name: 'WebPage', params: { uri: expect.stringMatching(/\/rinnovi-app\?app=a\+b\/c=$/) } },
  ]);
});

test.each([
  ['259', /scadenza del contratto/, /^La polizza si rinnoverà fino al/],
  ['905', /cessazione del contratto/, /^Rinnovo valido fino/],
])('a customer of agency %s sees how long the cover lasts', (agency, advice, validity) => {
  open({}, 'BTT_RINNOVO', agency);
  expect(screen.getByText(advice)).toBeTruthy();
  expect(screen.getByText(validity)).toBeTruthy();
});

test('the remaining days of a renewal change at midnight', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 31, 23, 59) });
  open({ dataScadenza: '20/06/2026', ggMora: '15' });
  expect(screen.getByText(/^Hai solo 35 giorni/)).toBeTruthy();
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText(/^Hai solo 34 giorni/)).toBeTruthy();
});

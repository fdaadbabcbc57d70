import { fireEvent, render, screen } from '@testing-library/react';
import { UserModel } from '@/access/models/user';
import { idle, loading } from '@/core/loadState';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { RefundModel } from '@/policies/model/refunds/refund';
import { insurancesInitialState } from '@/policies/model/state';
import { RefundsInfo } from './RefundsInfo';
import { RefundsInsurances } from './RefundsInsurances';

const voucher = (OfferTitle: string, Amount: number, RemainingAmount: number) =>
  new RefundModel({ OfferTitle, Amount, RemainingAmount } as never);

const user = new UserModel({ Nome: 'Anna' }).addRefunds(
  [voucher('Bonivel RI24', 300, 300), voucher('Buono', 50, 0), voucher('Premio RI23', 40, 40)],
  ['Premio RI23'],
);

const policy = (ChiavePolizza: string, Tipo: string) => ({
  ...new InsuranceCardModel({ ChiavePolizza, NomeProdotto: ChiavePolizza }),
  isActive: true,
  button: new InsuranceButtonModel({ ChiavePolizza, Tipo, InfoAddizionali: [] }),
});

const car = policy('Auto', 'BTT_RINNOVO');
const home = policy('Casa', 'BTT_PAGA_RATA');
const others = [policy('Barca', 'BTT_IN_ATTESA')];

const mockPolicies = (list: InsuranceCardModel[], buttons: object = idle) =>
  mockStore({ auth: { user }, insurances: { ...insurancesInitialState, list, buttons } });

const openInfo = (special: boolean, ...policies: Parameters<typeof mockPolicies>) => {
  render(<RefundsInfo route={{ key: 'route', params: { special } }} />, {
    wrapper: mockPolicies(...policies).wrapper,
  });
  fireEvent.click(screen.getByRole('button', { name: /^Dettaglio/ }));
};

test.each([
  [
    false,
    '300,00 €',
    ['Accumulato nel 2024 300,00 € Residuo disponibile 300,00 €', '50,00 € Residuo disponibile 0,00 €'],
  ],
  [true, '40,00 €', ['Accumulato nel 2023 40,00 € Residuo disponibile 40,00 €']],
])('vouchers, special: %s, are worth %s', (special, total, rows) => {
  openInfo(special, []);
  expect(screen.getAllByText(total)).not.toHaveLength(0);
  expect(screen.getAllByRole('group').map((row) => row.getAttribute('aria-label'))).toEqual(rows);
});

test.each<[string, boolean, Parameters<typeof mockPolicies>, string | undefined]>([
  ['shown for a policy that can be paid', false, [[car]], 'Rinnova'],
  ['hidden if there is nothing to pay', false, [others], undefined],
  ['loading with the policies', false, [[car], loading], ''],
  ['hidden for special vouchers', true, [[car]], undefined],
])('the button that uses vouchers is %s', (_, special, policies, text) => {
  openInfo(special, ...policies);
  expect(screen.queryByRole('button', { name: 'Rinnova' })?.textContent).toBe(text);
});

test('the card of a policy that vouchers can be used for is a single button', () => {
  const { actions, wrapper } = mockPolicies([car, ...others, home]);
  const { screens } = mockNavigator({ top: 'RefundsInsurances' });
  render(<RefundsInsurances route={{ key: 'route', params: undefined }} />, { wrapper });
  ['Auto', 'Polizza in scadenza', 'Paga la Rata'].forEach((part) =>
    fireEvent.click(screen.getAllByText(part)[0]),
  );

  const renewal = { name: 'DiscoverRenewal', params: { insuranceKey: 'Auto' } };
  expect(screens).toMatchObject([
    renewal,
    renewal,
    { name: 'Installment', params: { insuranceKey: 'Casa' } },
  ]);
  expect(actions.map(({ payload }) => (payload as { key: string }).key)).toEqual(['Auto', 'Auto', 'Casa']);
});

import { act, fireEvent, render, screen } from '@testing-library/react';
import type { LoadsState } from '@/access/loads/reducer';
import { UserModel } from '@/access/models/user';
import { idle, loading } from '@/core/loadState';
import { mockStore } from '@/core/testing';
import { noAttempts } from '@/policies/model/renewal/attempts/state';
import { createPressedButtonState } from '../additionalInfo/testing';
import { Installment } from './Installment';
import { PaymentRenewal } from './PaymentRenewal';

jest.useFakeTimers();

const SEND = 'Invia email di riepilogo';

const user = new UserModel({ Nome: 'Anna', Cognome: 'Bianchi' }).with({
  refunds: { commonRefunds: [{}], specialRefunds: [] } as never,
  totalRefund: { commonRefunds: '300,00' },
});
const bank = { countName: 'Agenzia Riva', iban: 'IT33' };

interface Start {
  /** Bank details of the policy's agency. Without `agency` it fails to load. */
  agency?: { countName?: string; iban?: string };
  /** Agency of the customer. */
  CodiceAgenzia?: string;
  areVouchersLoading?: boolean;
  hasVouchers?: boolean;
  loads?: LoadsState;
  areVouchersOutdated?: boolean;
  premium?: string;
  /** Key of the policy that is open below the payment. */
  detailKey?: string;
}

/** Opens the payment of policy A. */
const open = (Tipo: 'BTT_RINNOVO' | 'BTT_PAGA_RATA', start: Start = {}) => {
  const {
    agency,
    CodiceAgenzia,
    areVouchersLoading = false,
    loads = {},
    hasVouchers = !areVouchersLoading && !loads.vouchers,
    areVouchersOutdated = false,
    premium = '80,5',
    detailKey = 'A',
  } = start;
  const info = { numPolizza: '1/2', importoTotaleTitolo: premium, premioLordoAnnuo: premium };
  const policies = createPressedButtonState(Tipo, info, user);
  const { actions, wrapper } = mockStore({
    auth: {
      loads,
      user: hasVouchers ? user.edit({ CodiceAgenzia }) : new UserModel({}),
      campaigns: areVouchersLoading ? loading : idle,
    },
    insurances: {
      ...policies,
      insurance: { detail: { data: { key: detailKey, annualPrize: '70,00' } } },
      additionalInfo: { ...policies.additionalInfo, agency },
      attempts: { ...noAttempts, areVouchersOutdated },
    },
  });
  const route = { key: 'route', params: { insuranceKey: 'A' } };
  const Payment = Tipo === 'BTT_RINNOVO' ? PaymentRenewal : Installment;
  const { rerender } = render(<Payment route={route} />, { wrapper });
  const showPolicy = (insuranceKey: string) =>
    rerender(<Payment route={{ key: 'route', params: { insuranceKey } }} />);
  return { actions, showPolicy };
};

const chooseVoucher = (amount: string) => {
  fireEvent.click(screen.getByRole('checkbox'));
  fireEvent.click(screen.getByRole('combobox'));
  fireEvent.click(screen.getAllByText(`${amount} €`).at(-1)!);
};

test.each(['BTT_RINNOVO', 'BTT_PAGA_RATA'] as const)(
  'a payment (%s) whose agency failed to load offers a retry, and can not be sent',
  (type) => {
    const { actions } = open(type);
    expect(screen.queryByText(SEND)).toBeNull();
    fireEvent.click(screen.getByText('Riprova'));
    expect(actions).toMatchObject([{ type: 'SET_ADDITIONAL_INFO_LOADING', payload: { key: 'A' } }]);
  },
);

test('a payment waits for vouchers that are loading, but for 15 seconds at most', () => {
  const { actions } = open('BTT_PAGA_RATA', { agency: bank, areVouchersLoading: true });
  const wait = () => act(() => jest.advanceTimersByTime(15_000));
  const send = () => fireEvent.click(screen.getByText(SEND));
  send();
  wait();
  fireEvent.click(screen.getByText('Riprova'));
  send();
  expect(screen.queryByText('Riprova')).toBeNull();
  expect(actions).toEqual([]);
  wait();
  send();
  expect(actions).toMatchObject([{ type: 'POST_INSTALLMENT_LOADING' }]);
});

test('vouchers that had loaded before can be used while a reload hangs', () => {
  const { actions } = open('BTT_PAGA_RATA', { agency: bank, areVouchersLoading: true, hasVouchers: true });
  act(() => jest.advanceTimersByTime(15_000));
  chooseVoucher('80,50');
  fireEvent.click(screen.getByText(SEND));
  expect(actions).toMatchObject([{ type: 'POST_INSTALLMENT_LOADING', payload: { refund: '80,50' } }]);
});

test.each(['BTT_RINNOVO', 'BTT_PAGA_RATA'] as const)(
  'a payment (%s) whose vouchers failed to load retries that, and can be sent without one',
  (type) => {
    const request = { type: 'GET_REFUNDS_USER_LOADING' };
    const vouchers = { action: request, sentAt: 0, maxWait: 0, isPending: false, hasFailedBefore: true };
    const { actions } = open(type, { agency: bank, loads: { vouchers } });
    expect(actions).toEqual([request]);
    fireEvent.click(screen.getByText('Riprova'));
    expect(actions).toEqual([request, request]);
    fireEvent.click(screen.getByText(SEND));
    expect(actions).toHaveLength(3);
  },
);

test("a renewal without a known premium can't be paid in the app", () => {
  open('BTT_RINNOVO', { agency: bank, premium: '' });
  expect(screen.getByText('Non sono presenti pagamenti')).toBeTruthy();
  expect(screen.queryByText(SEND)).toBeNull();
  expect(screen.getByLabelText('Chiudi')).toBeTruthy();
});

test('only known bank details of the agency can be copied', () => {
  open('BTT_RINNOVO', { agency: {} });
  expect(screen.getByText('N/D')).toBeTruthy();
  expect(screen.getByText('Iban non disponibile')).toBeTruthy();
  const copied = ['80,50 €', 'Anna Bianchi, 1/2', 'N/D', 'Iban non disponibile'];
  expect(copied.map((name) => screen.queryByRole('button', { name }) !== null)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('the amount of a transfer has thousands separators, but is copied without them', async () => {
  const writeText = jest.fn();
  Object.assign(navigator, { clipboard: { writeText } });
  open('BTT_RINNOVO', { agency: bank, premium: '1.200,5' });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: '1.200,50 €' })));
  expect(writeText).toHaveBeenCalledWith('1200,50');
});

test.each([
  ['of its own policy', 'A', ['POST_ENCRYPT_LOADING']],
  ['that is not known', 'B', []],
])('copying a text is tracked with the premium %s', async (_, detailKey, tracked) => {
  const { actions } = open('BTT_RINNOVO', { agency: bank, detailKey });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'IT33' })));
  expect(actions.map(({ type }) => type)).toEqual(tracked);
});

test.each([
  ['BTT_RINNOVO', 'IT33'],
  ['BTT_PAGA_RATA', /bonifico bancario intestato a/],
] as const)('a payment (%s) that the vouchers cover needs no transfer', (type, transfer) => {
  open(type, { agency: bank });
  expect(screen.getByText(transfer)).toBeTruthy();
  chooseVoucher('80,50');
  expect(screen.queryByText(transfer)).toBeNull();
  expect(screen.queryByText(/^ATTENZIONE/)).toBeNull();
  expect(screen.getByText(/istruzioni per procedere\.$/)).toBeTruthy();
});

test.each([
  ['BTT_RINNOVO', '259', /La copertura viene attivata/],
  ['BTT_RINNOVO', '905', /la copertura non sarà attivata/],
  ['BTT_PAGA_RATA', '259', /La copertura viene attivata/],
  ['BTT_PAGA_RATA', '905', /la copertura non sarà attivata/],
] as const)(
  'a payment (%s) shows customers of agency %s the right warning: %p',
  (type, CodiceAgenzia, warning) => {
    open(type, { agency: bank, CodiceAgenzia });
    expect(screen.getByText(warning)).toBeTruthy();
  },
);

test('an instalment begins without the vouchers that were chosen for another one', () => {
  const { showPolicy } = open('BTT_PAGA_RATA', { agency: bank });
  chooseVoucher('80,50');
  showPolicy('B');
  showPolicy('A');
  expect(screen.getByText(/bonifico bancario intestato a/)).toBeTruthy();
});

test.each([
  ['are slow', true, []],
  ['failed to load', false, [{ type: 'SETTLE_VOUCHERS_LOADING' }]],
])(
  'vouchers that another payment may have spent are not offered until they are read again: if they %s',
  (_, isPending, sent) => {
    const vouchers = {
      action: { type: '' },
      sentAt: Date.now(),
      maxWait: 30_000,
      isPending,
      hasFailedBefore: true,
    };
    const { actions } = open('BTT_RINNOVO', {
      agency: bank,
      areVouchersLoading: isPending,
      areVouchersOutdated: true,
      hasVouchers: true,
      loads: { vouchers },
    });
    act(() => jest.advanceTimersByTime(15_000));
    fireEvent.click(screen.getByRole('checkbox'));
    expect(screen.queryByRole('combobox')).toBeNull();
    actions.length = 0;
    fireEvent.click(screen.getByText('Riprova'));
    expect(actions).toMatchObject(sent);
  },
);

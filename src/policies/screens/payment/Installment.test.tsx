import { act, fireEvent, screen } from '@testing-library/react';
import { UserModel } from '@/access/models/user';
import { actionWatcher as accessWatcher } from '@/access/watcher';
import { getPayload, type MockResponse, respondAfter } from '@/core/backend/testing';
import { navigateBack } from '@/core/navigation/navigator';
import { renderScreens } from '@/core/navigation/testing';
import { useAppSelector } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '@/policies/model/actions';
import { agency } from '@/policies/model/openPolicy/testing';
import { getInsurances, getInsurancesButton } from '@/policies/model/selectors/slice';
import { RefundModel, type RefundRecord } from '@/policies/model/refunds/refund';
import { runPolicyWorkers } from '@/policies/model/testing';
import { info } from '@/policies/model/vocabulary/testing';
import { useActionButton } from '../additionalInfo/useActionButton';
import { Installment } from './Installment';

jest.useFakeTimers();

const SEND = 'Invia email di riepilogo';

const instalment = (dataScadenzaQuota: string, importoTotaleTitolo: string) => ({
  ChiavePolizza: 'A',
  Tipo: 'BTT_PAGA_RATA',
  ...info({ dataScadenzaQuota, importoTotaleTitolo, agenziaPolizza: '120' }),
});

const march = instalment('01/03/2026', '80,50');
const june = instalment('01/06/2026', '90,00');

const createVouchers = (RemainingAmount: number) =>
  RemainingAmount > 0 ? [{ RemainingAmount } as RefundRecord] : [];

/** Action buttons of policy A on its card and on its page. */
const Buttons = () => {
  const { press } = useActionButton();
  const card = useAppSelector(getInsurances).at(0);
  const ofPage = useAppSelector(getInsurancesButton)?.A;
  return [card?.button, ofPage].map(
    (button, index) =>
      button && (
        <button key={index} onClick={() => press(button)}>
          {button.description}
        </button>
      ),
  );
};

/** Starts with policy A, which has these instalments due. */
const start = async (...open: (typeof march)[]) => {
  const backend = {
    buttons: open,
    agency: (): MockResponse | Promise<MockResponse> => ({ data: agency }),
    /** Results of the e-mails, in the order of the calls. Further e-mails succeed. */
    emails: [] as (boolean | 'lost')[],
    /** Amounts left on the customer's voucher, one for each request. Further requests are rejected. */
    left: [] as number[],
  };
  const vouchers = createVouchers(60).map((record) => new RefundModel(record));
  const store = runPolicyWorkers(
    {
      GetListaPolizze: { data: [{ ChiavePolizza: 'A' }] },
      'GetBottoniByPolizze/v1.0': () => ({ data: { GetBottoniByPolizzeResult: backend.buttons } }),
      GetAgenziaByCodiceCRM: () => backend.agency(),
      SendCustomEmailNotification: () => {
        const OperationResult = backend.emails.shift() ?? true;
        return OperationResult === 'lost' ? { status: 500 } : { data: { OperationResult } };
      },
      GetRewardRistorni: () => ({
        data: { Success: backend.left.length > 0, Ristorni: createVouchers(backend.left.shift() ?? 0) },
      }),
    },
    { user: new UserModel({ Nome: 'Anna' }).with({ ccu: 'C', knmnv: [] }).addRefunds(vouchers, []) },
    accessWatcher,
  );
  const does = (change: () => void) =>
    act(async () => {
      change();
      await advanceTimers();
    });
  const reload = () => does(() => store.dispatch(actions.getInsurancesLoadingAction()));
  const press = (text: string) => fireEvent.click(screen.getAllByText(text)[0]);
  const send = async () => {
    store.sent.length = 0;
    await does(() => press(SEND));
    await does(() => navigateBack());
    return store.sent.flatMap(
      (call) => (getPayload(call).ParametriMail as { Premio?: string })?.Premio ?? [],
    );
  };
  renderScreens({ Buttons, Installment, LoadingModal: null, Success: null, Error: null }, store as never);
  await reload();
  return { backend, does, reload, press, send, leave: () => does(() => navigateBack()) };
};

const isShown = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

test.each([
  ['was rejected can be sent again', false],
  ['was accepted is not sent once more', true],
])('an instalment that %s after the policies were reloaded', async (_, isAccepted) => {
  const { backend, does, reload, press, send } = await start(march);
  backend.emails = [isAccepted];
  await does(() => press('01/03/2026'));
  await send();
  await reload();
  expect(isShown(SEND)).toBe(!isAccepted);
});

test("an instalment whose voucher can't be checked is not paid, and can be sent again", async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { does, press, send } = await start(march);
  await does(() => press('01/03/2026'));
  fireEvent.click(screen.getByRole('checkbox'));
  fireEvent.click(screen.getByRole('combobox'));
  press('60,00 €');
  expect(await send()).toEqual([]);
  expect(isShown(SEND)).toBe(true);
});

test.each([
  ['once', '60,00 €', 0, [], '30,00 €', 'Voucher disponibile: 60,00\u00A0€ 0,00\u00A0€'],
  ['again after an error', '60,00 €', 0, [true, false], '30,00 €', undefined],
  ['again after an error', '50,00 €', 10, [true, false], '40,00 €', undefined],
])(
  'an instalment that was sent %s with a voucher of %s still shows what to pay',
  async (_, chosen, left, emails, toPay, available) => {
    const { backend, does, press, send } = await start(june);
    backend.emails = emails;
    backend.left = [60, left, left];
    await does(() => press('01/06/2026'));
    fireEvent.click(screen.getByRole('checkbox'));
    fireEvent.click(screen.getByRole('combobox'));
    press(chosen);
    await send();
    if (isShown(SEND)) await send();
    expect(isShown(SEND)).toBe(false);
    expect(screen.getByText(/dell'importo di/).parentElement?.textContent).toContain(toPay);
    expect(screen.queryByText(/^Voucher disponibile/)?.textContent).toBe(available);
  },
);

test('a voucher that a lost payment has spent lowers the amount to pay, even if it is unticked for the retry', async () => {
  const { backend, does, press, send } = await start(june);
  backend.emails = ['lost'];
  backend.left = [60, 60, 0];
  await does(() => press('01/06/2026'));
  fireEvent.click(screen.getByRole('checkbox'));
  fireEvent.click(screen.getByRole('combobox'));
  press('60,00 €');
  await send();
  fireEvent.click(screen.getByRole('checkbox'));
  expect(await send()).toEqual(['30,00']);
  expect(screen.getByText(/dell'importo di/).parentElement?.textContent).toContain('30,00 €');
});

test('after an instalment was paid, only the next one is offered', async () => {
  const { backend, does, press, send, leave } = await start(march);
  await does(() => press('01/03/2026'));
  backend.buttons = [june];
  await send();
  expect(isShown(/80,50 €/)).toBe(true);
  await leave();

  backend.agency = () => respondAfter(1000, { data: agency });
  await act(async () => {
    press('01/06/2026');
    await jest.advanceTimersByTimeAsync(500);
  });
  expect([isShown(/80,50 €/), isShown(SEND)]).toEqual([false, false]);
  await does(() => {});
  expect(await send()).toEqual(['90,00', '90,00']);
});

test('two open instalments are paid separately', async () => {
  const { backend, does, press, send, leave } = await start(march, june);
  backend.agency = () => ({ status: 500 });
  await does(() => press('01/03/2026'));
  backend.agency = () => ({ data: agency });
  await does(() => press('Riprova'));
  expect(isShown(/80,50 €/)).toBe(true);

  backend.emails = [true, false];
  expect(await send()).toEqual(['80,50', '80,50']);
  await leave();
  await does(() => press('01/06/2026'));
  expect(await send()).toEqual(['90,00', '90,00']);
  await leave();
  await does(() => press('01/03/2026'));
  expect(await send()).toEqual(['80,50']);
});

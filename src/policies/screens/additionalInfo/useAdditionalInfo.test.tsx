import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { UserModel } from '@/access/models/user';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '@/policies/model/actions';
import { getButtonId, InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { joinButtons } from '@/policies/model/lists/joinButtons';
import { runPolicyWorkers } from '@/policies/model/testing';
import { info } from '@/policies/model/vocabulary/testing';
import { useAdditionalInfo } from './useAdditionalInfo';

jest.useFakeTimers();

const user = new UserModel({ Nome: 'Anna' }).with({ knmnv: [] });

const buttonOf = (ChiavePolizza: string, Tipo = 'BTT_PAGA_RATA', more: Record<string, string> = {}) =>
  new InsuranceButtonModel({
    ChiavePolizza,
    Tipo,
    ...info({ agenziaPolizza: `agency of ${ChiavePolizza}`, dataScadenza: '01/03/2026', ...more }),
  });

const cards = ['A', 'B'].map((ChiavePolizza) => new InsuranceCardModel({ ChiavePolizza }));
const opened = { insuranceKey: 'A', button: getButtonId(buttonOf('A').info) };
const nextOfA = buttonOf('A', 'BTT_PAGA_RATA', { dataScadenza: '01/06/2026' });

interface Start {
  type?: string;
  isPressed?: boolean;
  /** True while loading agencies fails. */
  areDown?: boolean;
}

/** Opens the payment of policy A, which has two instalments due. */
const open = ({ type, isPressed = true, areDown = false }: Start = {}) => {
  const agencies = { areDown };
  const store = runPolicyWorkers(
    {
      GetAgenziaByCodiceCRM: ({ CodiceAgenzia }) => ({
        status: agencies.areDown ? 500 : 200,
        data: { CodiceAgenzia, Agenti: [], DatiGeolocalizzazione: {}, DatiIndirizzo: {} },
      }),
    },
    { user },
  );
  const press = (button: InsuranceButtonModel) =>
    store.dispatch(actions.setAdditionalInfoLoading(user, button.info, button.key));
  const setButtons = (...buttons: InsuranceButtonModel[]) =>
    store.dispatch(actions.getInsurancesButtonsSuccessAction(joinButtons(cards, buttons)));
  store.dispatch(actions.getInsurancesSuccessAction(cards));
  setButtons(buttonOf('A', type), nextOfA, buttonOf('B'));
  if (isPressed) press(buttonOf('A'));

  let isFocused = true;
  const listeners: (() => void)[] = [];
  const navigation = {
    getParent: () => undefined,
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      listeners.push(listener);
      return () => {};
    },
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>{children}</NavigationContext>
    </Provider>
  );
  const { result, rerender } = renderHook(({ isSent }) => useAdditionalInfo(opened, 'installment', isSent), {
    wrapper,
    initialProps: { isSent: false },
  });

  const cover = (isCovered: boolean) => {
    isFocused = !isCovered;
    listeners.forEach((notify) => notify());
  };
  /** Returns the state of the screen after `change` and its effects. */
  const readAfter = async (change: () => void = () => {}) => {
    await act(async () => {
      change();
      await advanceTimers();
    });
    const { record, isCurrent, isLoading, isNothingDue } = result.current;
    return { id: record?.id, agency: record?.agency?.agencyCode, isCurrent, isLoading, isNothingDue };
  };
  return { dispatch: store.dispatch, result, rerender, agencies, press, setButtons, cover, readAfter };
};

const ready = {
  id: 'A',
  agency: 'agency of A',
  isCurrent: true,
  isLoading: false,
  isNothingDue: false,
};

test.each([
  ['waits for the `additionalInfo` of its policy', true],
  ['loads it if it is missing', false],
])('a payment %s', async (_, isPressed) => {
  const { result, readAfter } = open({ isPressed });
  expect(result.current).toMatchObject({ record: undefined, isLoading: true });
  expect(await readAfter()).toEqual(ready);
});

test('an agency that fails to load can be retried', async () => {
  const { result, agencies, readAfter } = open({ areDown: true });
  expect(await readAfter()).toEqual({ ...ready, agency: undefined });
  agencies.areDown = false;
  expect(await readAfter(() => result.current.load())).toEqual(ready);
});

test.each([
  ["another policy's button", buttonOf('B')],
  ['the next instalment', nextOfA],
])("%s, pressed on a screen above, doesn't change the data of the payment", async (_, other) => {
  const { result, readAfter, cover, press } = open();
  await readAfter();
  expect(
    await readAfter(() => {
      cover(true);
      press(other);
    }),
  ).toEqual({ ...ready, isCurrent: false });
  expect(await readAfter(() => cover(false))).toEqual(ready);
  expect(result.current.record?.info).toEqual(buttonOf('A').info);
});

test('a premium that changes with a reload can be paid only after its `additionalInfo` has loaded', async () => {
  const { result, readAfter, setButtons } = open();
  await readAfter();
  const dearer = buttonOf('A', 'BTT_PAGA_RATA', { importoTotaleTitolo: '90,00' });
  act(() => void setButtons(dearer));
  expect(result.current).toMatchObject({ isCurrent: false, isLoading: true });
  expect(await readAfter()).toEqual(ready);
  expect(result.current.record?.installment?.premium).toBe('90,00');
});

test.each([
  ['changed', [buttonOf('A', 'BTT_IN_ATTESA')]],
  ['that of the next instalment', [nextOfA]],
  ['missing', []],
])("a payment whose button is %s keeps its data, and can't be sent again", async (_, buttons) => {
  const { readAfter, setButtons } = open();
  await readAfter();
  expect(await readAfter(() => setButtons(...buttons))).toEqual({ ...ready, isCurrent: false });
});

test('a successful payment keeps its data when the next instalment is due', async () => {
  const { result, readAfter, rerender, dispatch, setButtons, press } = open();
  await readAfter();
  const { record } = result.current;
  rerender({ isSent: true });
  await readAfter(() => dispatch(actions.getInsurancesLoadingAction()));
  const next = buttonOf('A');
  await readAfter(() => setButtons(next));
  expect(await readAfter(() => press(next))).toEqual({ ...ready, isCurrent: false });
  expect(result.current.record).toBe(record);
});

test('a policy without the button has nothing to pay', async () => {
  const { id, isNothingDue } = await open({ type: 'BTT_RINNOVO', isPressed: false }).readAfter();
  expect([id, isNothingDue]).toEqual([undefined, true]);
});

import { act, render, screen } from '@testing-library/react';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import { mockInitialState } from '@/core/demo/state';
import { mockStore } from '@/core/testing';
import { localeManager } from '@/core/texts/localeManager';
import * as closing from '@/platform/lifecycle/closeApp';
import { preview } from '@/platform/preview';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import * as alert from '@/platform/window/alert';
import { setForceUpdateVisible } from './checkVersion';
import { Waiter } from './Waiter';

window.close = () => {};
const open = jest.spyOn(window, 'open').mockReturnValue(null);
const alerts = () => screen.queryAllByRole('alertdialog').length;
const press = (name: string) => act(async () => screen.getByRole('button', { name }).click());

const comeBack = () =>
  act(async () => {
    document.dispatchEvent(new Event('visibilitychange'));
  });

/** Renders the gate. `values` are the remote values before and after the fetch at startup. */
const start = async (values: Record<string, string>) => {
  const { actions, wrapper } = mockStore({ mock: mockInitialState });
  remoteConfiguration.readAll = async () => values;
  remoteConfiguration.fetchAndActivate = jest.fn(async () => false);
  const { rerender } = render(<Waiter>the app</Waiter>, { wrapper });
  await act(async () => {});
  return { actions, redraw: () => act(async () => rerender(<Waiter>the app</Waiter>)) };
};

beforeEach(async () => {
  remoteConfiguration.readAll = async () => ({});
  await reloadActiveValues();
  document.querySelectorAll('dialog').forEach((dialog) => dialog.remove());
  preview.device.buildNumber = '9';
  setForceUpdateVisible(false);
});

test('the maintenance alert opens at each render, and causes no render itself', async () => {
  const { redraw } = await start({ avvio_app: 'disabled' });
  const first = alerts();
  expect(first).toBeGreaterThan(0);
  await act(async () => {});
  expect(alerts()).toBe(first);
  await redraw();
  expect(alerts()).toBe(first + 1);

  await act(async () => screen.getAllByRole('button', { name: 'Chiudi' })[0].click());
  expect(alerts()).toBe(first + 1);
  screen.getByText('the app');
});

test('the alert opens again when the customer returns after "Chiudi", until the maintenance is over', async () => {
  jest.spyOn(closing, 'closeApp').mockReturnValue(true);
  const close = async () => {
    while (alerts() > 0) await act(async () => screen.getAllByRole('button', { name: 'Chiudi' })[0].click());
  };
  await start({ avvio_app: 'disabled' });
  await close();
  await comeBack();
  await comeBack();
  expect(alerts()).toBe(1);

  await close();
  remoteConfiguration.readAll = async () => ({ avvio_app: 'enabled' });
  remoteConfiguration.fetchAndActivate = async () => true;
  await comeBack();
  await close();
  await comeBack();
  expect(alerts()).toBe(0);
});

test('an outdated build opens the app store, and again when the customer returns', async () => {
  await start({ build_version: '10' });
  await comeBack();
  expect(alerts()).toBe(1);

  await press('Clicca qui per aggiornare');
  expect(open).toHaveBeenCalledTimes(1);
  expect(alerts()).toBe(0);
  await comeBack();
  expect(alerts()).toBe(1);
});

test.each(['9', '', '0', 'ten', '9.5'])('the latest build "%s" requires no update', async (build_version) => {
  await start({ build_version });
  expect(alerts()).toBe(0);
});

test.each([
  ['no value', true, {}],
  ['only its default', true, { autenticazione_due_fattori: 'autenticazione_due_fattori' }],
  ['"false"', false, { autenticazione_due_fattori: 'false' }],
])('the remote mfa switch with %s sets mfa to %s', async (_, isOn, values) => {
  const { actions } = await start(values as Record<string, string>);
  const switched = actions.filter(({ type }) => type === 'SET_MFA_IS_ENABLED_FROM_REMOTE');
  expect(switched.at(-1)?.payload).toBe(isOn);
});

/** As on Android, a new alert replaces the open one, which learns of it later. */
const mockAndroidAlerts = () => {
  const shown: string[] = [];
  let tellReplaced: (() => void) | undefined;
  jest.spyOn(alert, 'showAlert').mockImplementation((_title, message, _buttons, onReplaced) => {
    shown.push(message!);
    setTimeout(tellReplaced ?? (() => {}));
    tellReplaced = onReplaced;
  });
  return shown;
};

test('on Android the alerts of the gate return after any other alert, but give way to each other', async () => {
  const update = localeManager('loyalties.need_to_update_description');
  const maintenance = localeManager('loyalties.no_access_to_app');
  const shown = mockAndroidAlerts();
  const settle = () => act(() => new Promise((done) => setTimeout(done, 50)));
  const activate = async (values: Record<string, string>) => {
    remoteConfiguration.readAll = async () => values;
    await act(reloadActiveValues);
    await settle();
  };
  const showError = async () => {
    alert.showAlert('Attenzione', 'error');
    await settle();
  };

  const { redraw } = await start({ build_version: '10' });
  await showError();
  expect(shown).toEqual([update, 'error', update]);

  shown.length = 0;
  await activate({ build_version: '10', avvio_app: 'disabled' });
  await redraw();
  await showError();
  expect(shown).toEqual([maintenance, maintenance, 'error', maintenance]);

  shown.length = 0;
  await activate({ build_version: '10' });
  expect(shown).toEqual([update]);

  await activate({ avvio_app: 'disabled' });
  await activate({});
  shown.length = 0;
  await showError();
  expect(shown).toEqual(['error']);
});

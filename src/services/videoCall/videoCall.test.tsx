import { act, fireEvent, screen } from '@testing-library/react';
import { runFeature } from '@/access/testing';
import { getPayload } from '@/core/backend/testing';
import { renderScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { mockDevice } from '@/platform/testing';
import { showAlert } from '@/platform/window/alert';
import { postRegisterBandyerFlowLoading } from './actions';
import { CallPermissionsList } from './CallPermissionsList';
import { actionWatcher } from './watcher';

jest.mock('@/platform/window/alert');
jest.useFakeTimers();

/** Registers a phone with this notification permission for video calls. */
const start = async (notifications: Parameters<typeof mockDevice>[0]['notifications'], Success = true) => {
  jest.mocked(showAlert).mockClear();
  // The navigator warns about the function in the params of CallPermissionsList.
  jest.spyOn(console, 'warn').mockImplementation();
  mockDevice({ notifications });
  const app = runFeature({ RegisterDeviceBandyer: { data: { Success } } }, {}, actionWatcher);
  renderScreens({ Home: null, CallPermissionsList, LoadingModal: null, Error: null }, app);
  app.dispatch(postRegisterBandyerFlowLoading('1'));
  await act(advanceTimers);
  return app.sent;
};

const press = (name: string) => () => void fireEvent.click(screen.getByRole('button', { name }));
const allow = () => {
  window.dispatchEvent(new CustomEvent('permissions', { detail: { notifications: 'granted' } }));
  document.dispatchEvent(new Event('visibilitychange'));
};

const refused = [
  'Non hai accettato i permessi necessari, per poter effettuare videochiamate devi abilitarli.',
];

test.each([
  ['has allowed notices', 'granted', undefined, 1, []],
  ['allows them when asked', 'denied', press('Concedo la ricezione di notifiche'), 1, []],
  ['allows them in the settings', 'blocked', allow, 1, []],
  ['closes the list', 'blocked', press('Chiudi'), 0, refused],
  ['goes back', 'denied', () => swipeBack(), 0, refused],
  [
    'has a phone that can’t be called',
    'unavailable',
    undefined,
    0,
    ['Il tuo telefono non ha i requisiti per effettuare una chiamata.'],
  ],
] as const)('a customer who %s', async (_, notifications, answer, calls, told) => {
  const sent = await start(notifications);
  if (answer) {
    expect(getOpenRoutes()).toEqual(['Home', 'CallPermissionsList']);
    act(answer);
    await act(advanceTimers);
  }
  expect(sent).toHaveLength(calls);
  expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message)).toEqual(told);
  expect(getOpenRoutes()).toEqual(['Home']);
});

test('a phone that the backend refuses to register ends in an error', async () => {
  const [call] = await start('granted', false);
  expect(getPayload(call)).toMatchObject({ TipoAssistenza: '1', DeviceId: 'preview-device' });
  expect(getOpenRoutes()).toEqual(['Home', 'Error']);
});

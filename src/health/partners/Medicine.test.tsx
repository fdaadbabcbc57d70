import { act, fireEvent, screen } from '@testing-library/react';
import { authInitialState } from '@/access/state';
import type { encryptAndOpenLoading } from '@/core/encryption/actions';
import { getTopRoute } from '@/core/navigation/navigator';
import { renderScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { runWorkers } from '@/core/workers/testing';
import { open } from '@/platform/lifecycle/links';
import { mockDevice } from '@/platform/testing';
import { servicesInitialState } from '@/services/catalogue/state';
import { Medicine } from './Medicine';

jest.mock('@/platform/lifecycle/links');
jest.useFakeTimers();

const VIDEO = 'Contatta un medico e ricevi un videoconsulto';
const RECORDS = 'Consulta la tua cartella clinica';

const press = (text: string | RegExp) =>
  act(async () => {
    fireEvent.click(screen.getByText(text));
    await jest.advanceTimersByTimeAsync(1000);
  });

const start = () => {
  const state = {
    auth: { ...authInitialState, user: { name: 'Anna' } },
    services: { ...servicesInitialState, medicine: false },
  };
  const store = runWorkers(
    () => state,
    function* () {},
  );
  renderScreens({ Medicine, ServicesInfo: null, AssetReader: null, WebPage: null }, store);
  return () =>
    (store.actions as ReturnType<typeof encryptAndOpenLoading>[]).filter(
      ({ type }) => type === 'ENCRYPT_AND_OPEN_LOADING',
    );
};

test('no customer data is sent before the consent, and then for the service pressed last', async () => {
  mockDevice({ company: '3' });
  const getSent = start();
  await press(VIDEO);
  await press('Procedi');
  await press(/^Autorizzo/);
  fireEvent.keyDown(document, { key: 'Escape' });
  await press(RECORDS);
  await press('Procedi');
  expect(getSent()).toEqual([]);

  await press(/^Autorizzo/);
  await press('Procedi');
  const [{ payload }] = getSent();
  expect(payload.data).toEqual({ Nome: 'Anna', Timestamp: expect.stringMatching(/^\d{17}0$/) });
  act(() => payload.open('a+b='));
  expect(getTopRoute()).toMatchObject({
    name: 'WebPage',
    params: { uri: expect.stringMatching(/\/External\/lusenta\.aspx\?p=a\+b=&compagnia=3$/) },
  });
});

test('the consent remains while the customer reads the privacy notice', async () => {
  const getSent = start();
  await press(VIDEO);
  await press(/^Autorizzo/);
  await press('informativa privacy');
  expect(getOpenRoutes()).toEqual(['Medicine', 'AssetReader']);
  expect(screen.queryByText('Procedi')).toBeNull();
  await act(async () => swipeBack());
  await press('Procedi');
  expect(getSent()).toHaveLength(1);
});

test('without the app for video consultations its page in the store opens', async () => {
  mockDevice({ os: 'ios' });
  jest.mocked(open).mockRejectedValueOnce(new Error('missing'));
  const getSent = start();
  await press(VIDEO);
  await press(/^Autorizzo/);
  await press('Procedi');
  await act(async () => getSent()[0].payload.open('text'));
  expect(jest.mocked(open).mock.calls).toEqual([
    ['iccdoc24cv://?p=text&compagnia=1'],
    [expect.stringContaining('apps.apple.com')],
  ]);
});

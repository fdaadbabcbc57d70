import { goBack, openApp, press, type } from '@/app/testing';

const startRecovery = async () => {
  await press('Password dimenticata?');
  type('Email', 'A300001');
  type('Codice fiscale/P.Iva', 'A300001');
  await press('Invia richiesta');
};

test('a demo ends when its flow is left, though it has not arrived yet, and can be started anew', async () => {
  const { getState } = await openApp({ 'agents-lsn': () => new Promise(() => {}) }, '3');
  await startRecovery();
  expect(getState().mock.useMockData).toBe(true);
  await goBack();
  expect(getState().mock.useMockData).toBe(false);
  await startRecovery();
  expect(getState().mock.useMockData).toBe(true);
});

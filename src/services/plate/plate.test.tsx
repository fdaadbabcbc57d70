import { fireEvent, render, screen } from '@testing-library/react';
import { combineReducers } from 'redux';
import { getPayload, mockEndpoints, type MockResponse } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { mockNavigator } from '@/core/navigation/testing';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { getVerifyPlateInsuranceLoadingAction } from './actions';
import { isPlate } from './isPlate';
import { LicensePlateInput } from './LicensePlateInput';
import { actionWatcher } from './watcher';

jest.mock('@/platform/thirdParty/analytics');
jest.useFakeTimers();

const UNAVAILABLE = 'Attenzione: servizio non disponibile si prega di riprovare più tardi';

test.each<[string, MockResponse, string, string, string]>([
  ['insured', { data: { VeicoloAssicurato: true } }, 'Success', 'Il veicolo è assicurato', 'assicurato'],
  [
    'not insured',
    { data: { VeicoloAssicurato: false } },
    'Error',
    'Il veicolo non è assicurato',
    'non_assicurato',
  ],
  ['unknown', { data: {} }, 'Error', 'Il veicolo non è assicurato', 'non_assicurato'],
  ['checked with an empty response', { data: '' }, 'Error', UNAVAILABLE, 'servizio_non_disponibile'],
  ['checked with a web page as response', { data: '<h1>' }, 'Error', UNAVAILABLE, 'servizio_non_disponibile'],
  ['checked with an error as response', { status: 500 }, 'Error', UNAVAILABLE, 'servizio_non_disponibile'],
])('the result for a car that is %s is shown and logged', async (_, reply, name, title, outcome) => {
  const { screens, shown } = mockNavigator({ top: 'LicensePlateVerification' });
  const sent = mockEndpoints({ VerificaCoperturaTarga: reply });
  const { dispatch } = runWorkers(
    combineReducers({ auth: () => ({ clientCode: '7' }), mock: mockReducer }),
    actionWatcher,
  );
  dispatch(getVerifyPlateInsuranceLoadingAction('GA123BC'));
  dispatch(getVerifyPlateInsuranceLoadingAction('GA123BC'));
  await advanceTimers();

  expect(screens).toMatchObject([{ name: 'LoadingModal' }, { name, params: { title } }]);
  expect(shown()).toBe(name);
  expect(logEvent).toHaveBeenLastCalledWith('interaction', { click_name: `click_verifica_targa/${outcome}` });
  expect(getPayload(sent[0])).toMatchObject({ Targa: 'GA123BC' });
  expect(sent[0].headers).toMatchObject({ 'x-Gateway-APIKey': expect.any(String) });
});

test('a plate has seven to ten capitals and digits, and some of each', () => {
  const texts = [
    'GA123BC',
    'GA123BCDE1',
    'ga123bc',
    'GABCDEF',
    '1234567',
    'GA 123BC',
    'GA123B',
    'GA123BCDE12',
  ];
  expect(texts.filter(isPlate)).toEqual(['GA123BC', 'GA123BCDE1']);
});

test('an invalid plate shows an error from one blur to the next', () => {
  const report = jest.fn();
  render(<LicensePlateInput nativeOnChangeText={report} />);
  const field = screen.getByLabelText('Inserisci la targa');
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  const isWrong = () => screen.queryByText('Attenzione! Dati non inseriti correttamente') !== null;

  fireEvent.blur(field);
  expect(isWrong()).toBe(false);
  type('GA123');
  expect(isWrong()).toBe(false);
  fireEvent.blur(field);
  expect(isWrong()).toBe(true);
  type('ga 123 bc');
  expect(isWrong()).toBe(true);
  fireEvent.blur(field);
  expect(isWrong()).toBe(false);
  expect(report.mock.calls).toEqual([
    ['GA123', false],
    ['GA123BC', true],
  ]);
});

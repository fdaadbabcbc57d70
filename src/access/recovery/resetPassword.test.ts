import type { Action } from 'redux';
import { ApiPaths } from '@/core/backend/apiPaths';
import type { MockResponse } from '@/core/backend/testing';
import { getMockDataErrorAction, getMockDataSuccessAction } from '@/core/demo/actions';
import { mockNavigator } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { resetPasswordLoadingAction } from '../actions/profile';
import { runAccess } from '../testing';

beforeEach(() => jest.useFakeTimers());

const done = { data: { Success: true } };

const recover = async (reply: MockResponse, isTest?: string, demo: Action = getMockDataErrorAction()) => {
  const { screens, shown } = mockNavigator();
  const { dispatch, getState, sent } = runAccess({
    EncryptAES: { data: { Result: 'encrypted' } },
    ResetPwdCIAM: reply,
  });
  dispatch(resetPasswordLoadingAction({ Email: 'anna@example.it', CodiceFiscale: 'X', isTest }));
  if (isTest) dispatch(demo);
  await advanceTimers();
  expect(getState().mock.useMockData).toBe(false);
  return { screens: screens.map(({ name }) => name), shown: shown(), sent };
};

test.each<[string, MockResponse, string]>([
  ['granted', done, 'Success'],
  ['rejected', { data: { Success: false } }, 'Error'],
  ['without a response', { status: 500 }, 'Error'],
])('a recovery that is %s shows the result', async (_, reply, ending) => {
  const { screens, sent } = await recover(reply);
  expect(screens).toEqual(['LoadingModal', ending]);
  expect(JSON.parse(sent[1].data)).toMatchObject({ Email: 'encrypted', CodiceFiscale: 'X' });
});

test.each<[string, Action, string]>([
  [
    'uses the demo data',
    getMockDataSuccessAction({ mockData: { [ApiPaths.resetPassword]: { Success: true } } }),
    'Success',
  ],
  ['fails without the data that it needs', getMockDataSuccessAction({ mockData: {} }), 'Error'],
  ['fails if the demo fails to start', getMockDataErrorAction(), 'Login'],
])("an agent's recovery %s and ends the demo", async (_, demo, expected) => {
  const { screens, shown, sent } = await recover(done, 'A112345', demo);
  expect(screens[0]).toBe('LoadingModal');
  expect(shown).toBe(expected);
  expect(sent).toHaveLength(0);
});

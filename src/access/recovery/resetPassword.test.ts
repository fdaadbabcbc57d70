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
  ['refused', { data: { Success: false } }, 'Error'],
  ['not answered', { status: 500 }, 'Error'],
])('a recovery that is %s says so', async (_, reply, ending) => {
  const { screens, sent } = await recover(reply);
  expect(screens).toEqual(['LoadingModal', ending]);
  expect(JSON.parse(sent[1].data)).toMatchObject({ Email: 'encrypted', CodiceFiscale: 'X' });
});

test.each<[string, Action, string]>([
  [
    'is shown on demo data',
    getMockDataSuccessAction({ mockData: { [ApiPaths.resetPassword]: { Success: true } } }),
    'Success',
  ],
  ['fails without the data that it needs', getMockDataSuccessAction({ mockData: {} }), 'Error'],
  ['ends with the demo that does not start', getMockDataErrorAction(), 'Login'],
])("an agent's recovery %s and leaves no demo behind", async (_, demo, expected) => {
  const { screens, shown, sent } = await recover(done, 'A112345', demo);
  expect(screens[0]).toBe('LoadingModal');
  expect(shown).toBe(expected);
  expect(sent).toHaveLength(0);
});

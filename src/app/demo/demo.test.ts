import { combineReducers } from 'redux';
import { call, put } from 'typed-redux-saga';
import { authReducer } from '@/access/reducer';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchGen } from '@/core/backend/fetchGen';
import { mockBackend, type MockResponse } from '@/core/backend/testing';
import { getMockDataLoadingAction, resetMockDataAction, setUseMockDataRegFlow } from '@/core/demo/actions';
import { mockReducer } from '@/core/demo/reducer';
import * as navigator from '@/core/navigation/navigator';
import { DEMO_TOKEN } from '@/core/session';
import { onEvery } from '@/core/workers/takeActions';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { demoFile } from './testing';
import { actionWatcher } from './watcher';

const AGENT = 'A123456';

const recorded = { [ApiPaths.getClientCodeByUserCode]: ['77'] };

/** Runs the app with this demo file. The real backend responds with "real". */
const runApp = (data: MockResponse = demoFile(recorded)) => {
  const openScreen = jest.spyOn(navigator, 'navigateTo').mockReset();
  mockBackend(({ url }) => {
    if (url?.endsWith('/files/demo/agents-cvn')) return demoFile([AGENT]);
    return url?.endsWith('/files/demo/data-cvn') ? data : { data: 'real' };
  });
  const app = runWorkers(combineReducers({ auth: authReducer, mock: mockReducer }), function* () {
    yield* actionWatcher();
    yield onEvery('LOAD', function* () {
      try {
        const payload = yield* call(fetchGen, { apiPath: ApiPaths.getClientCodeByUserCode });
        yield* put({ type: 'RECEIVED', payload });
      } catch {
        yield* put({ type: 'FAILED' });
      }
    });
  });
  return { ...app, openScreen };
};

beforeEach(() => jest.useFakeTimers());

test('after an agent has signed in, requests get the demo data', async () => {
  const { dispatch, types, getState, actions } = runApp();
  dispatch(getMockDataLoadingAction({ agentId: AGENT }));
  await advanceTimers();

  expect(types().slice(1)).toEqual([
    'GET_MOCK_DATA_SUCCESS',
    'POST_LOGIN_SUCCESS',
    'GET_USER_BY_CODE_USER_LOADING',
  ]);
  expect(getState().auth.token).toBe(' ');

  dispatch({ type: 'LOAD' });
  await advanceTimers();
  expect(actions.at(-1)).toEqual({ type: 'RECEIVED', payload: ['77'] });
});

test.each([
  ['A999999', undefined, 'Utente non valido.'],
  [AGENT, demoFile(null), 'Si è verificato un errore\nriprova più tardi.'],
  [AGENT, { data: 'not encrypted' }, 'Documento non trovato.'],
  [AGENT, { status: 404 }, 'Documento non trovato.'],
])('a demo login by %s with the file %j shows "%s"', async (agentId, data, title) => {
  const { dispatch, types, getState, openScreen } = runApp(data);
  dispatch(getMockDataLoadingAction({ agentId }));
  await advanceTimers();

  expect(types().slice(1)).toEqual(['GET_MOCK_DATA_ERROR', 'POST_LOGIN_ERROR']);
  expect(openScreen).toHaveBeenCalledWith('Error', { title });
  expect(getState().mock.useMockData).toBe(false);
});

test('a sign-up demo that fails to start does not sign in, and after its reset requests reach the backend', async () => {
  const { dispatch, types, actions } = runApp();
  dispatch(setUseMockDataRegFlow({ agentId: 'A999999' }));
  await advanceTimers();
  expect(types().slice(1)).toEqual(['GET_MOCK_DATA_ERROR']);

  dispatch({ type: 'LOAD' });
  await advanceTimers();
  expect(types().at(-1)).toBe('FAILED');

  dispatch(resetMockDataAction());
  dispatch({ type: 'LOAD' });
  await advanceTimers();
  expect(actions.at(-1)).toEqual({ type: 'RECEIVED', payload: 'real' });
});

test('a demo cancelled while it loads has no effect, and the agent can sign in at once', async () => {
  const { dispatch, types, getState } = runApp();
  dispatch(setUseMockDataRegFlow({ agentId: AGENT }));
  dispatch(resetMockDataAction());
  dispatch(getMockDataLoadingAction({ agentId: AGENT }));
  expect(getState().mock.useMockData).toBe(false);
  await advanceTimers();
  expect(types().filter((type) => type === 'GET_MOCK_DATA_SUCCESS')).toHaveLength(1);
  expect(getState().auth.token).toBe(DEMO_TOKEN);
});

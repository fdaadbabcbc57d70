import { combineReducers } from 'redux';
import { call, fork, put } from 'typed-redux-saga';
import { mockBackend } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { postEncryptLoading } from './actions';
import { decrypt } from './decrypt';
import { encrypt } from './encrypt';
import { actionWatcher } from './watcher';

const run = (watcher: () => Generator) =>
  runWorkers(combineReducers({ auth: () => ({}), mock: mockReducer }), watcher);

beforeEach(() => jest.useFakeTimers());

test('parallel encryptions return each text to its own worker, in any order of responses', async () => {
  mockBackend(async ({ data }) => {
    const { Data } = JSON.parse(data as string);
    await new Promise((done) => setTimeout(done, Data === 'email' ? 500 : 100));
    return { data: { Result: `<${Data}>` } };
  });
  const ask = function* (text: string) {
    yield* put({ type: text, payload: yield* call(encrypt, text) });
  };
  const { actions } = run(function* () {
    yield* fork(ask, 'email');
    yield* fork(ask, 'password');
  });
  await advanceTimers();

  expect(actions).toEqual([
    { type: 'password', payload: '<password>' },
    { type: 'email', payload: '<email>' },
  ]);
});

test.each([{ data: { Result: '' } }, { data: '' }, { status: 500 }])(
  'after the response %j there is no text, and the callback is not called',
  async (reply) => {
    mockBackend(() => reply);
    const onEncrypted = jest.fn();
    const { actions, dispatch } = run(function* () {
      yield* actionWatcher();
      yield* put({ type: 'decrypted', payload: yield* decrypt('x') });
    });
    dispatch(postEncryptLoading({ a: 1 }, onEncrypted));
    await advanceTimers();

    expect(actions.slice(1)).toEqual(
      expect.arrayContaining([{ type: 'POST_ENCRYPT_ERROR' }, { type: 'decrypted', payload: undefined }]),
    );
    expect(onEncrypted).not.toHaveBeenCalled();
  },
);

test('code outside workers gets the encrypted text in a callback', async () => {
  mockBackend(({ data }) => ({ data: { Result: `<${JSON.parse(data as string).Data}>` } }));
  const onEncrypted = jest.fn();
  const { types, dispatch } = run(actionWatcher);
  dispatch(postEncryptLoading({ a: 1 }, onEncrypted));
  await advanceTimers();

  expect(onEncrypted).toHaveBeenCalledWith('<{"a":1}>');
  expect(types()).toEqual(['POST_ENCRYPT_LOADING', 'POST_ENCRYPT_SUCCESS']);
});

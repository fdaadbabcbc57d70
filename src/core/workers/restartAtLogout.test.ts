import { put } from 'typed-redux-saga';
import { doLogout } from '@/core/session';
import { onEvery } from './takeActions';
import { runWorkers } from './testing';
import { restartAtLogout } from './restartAtLogout';

function* failing(): Generator {
  throw new Error('a slip in a watcher');
}

function* working() {
  yield onEvery('ASK', function* () {
    yield* put({ type: 'DONE' });
  });
}

test("an error in one watcher doesn't stop the others, before or after a logout", () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, types } = runWorkers(
    () => ({}),
    () => restartAtLogout(working, failing),
  );
  dispatch({ type: 'ASK' });
  dispatch(doLogout());
  dispatch({ type: 'ASK' });
  expect(types()).toEqual(['ASK', 'DONE', 'DO_LOGOUT_SUCCESS', 'ASK', 'DONE']);
});

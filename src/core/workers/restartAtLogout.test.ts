import { put } from 'typed-redux-saga';
import { doLogout } from '@/core/session';
import { onEvery } from './takeActions';
import { runWorkers } from './testing';
import { restartAtLogout } from './restartAtLogout';

function* failing(): Generator {
  throw new Error('a slip in a watcher');
}

function* answering() {
  yield onEvery('ASK', function* () {
    yield* put({ type: 'ANSWERED' });
  });
}

test("an error in one watcher doesn't stop the others, before or after a logout", () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, types } = runWorkers(
    () => ({}),
    () => restartAtLogout(answering, failing),
  );
  dispatch({ type: 'ASK' });
  dispatch(doLogout());
  dispatch({ type: 'ASK' });
  expect(types()).toEqual(['ASK', 'ANSWERED', 'DO_LOGOUT_SUCCESS', 'ASK', 'ANSWERED']);
});

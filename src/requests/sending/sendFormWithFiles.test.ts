import { combineReducers } from 'redux';
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { mockNavigator } from '@/core/navigation/testing';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { failure, success } from '@/ui/modals/withLoadingModal';
import {
  closeSessionLoading,
  startSessionLoading,
  startSessionSuccess,
  uploadFileLoading,
  uploadFileSuccess,
} from '../actions/uploads';
import { requestReducer } from '../reducer';
import { sendFormWithFiles } from './sendFormWithFiles';

const document = { name: 'a', type: 'image/png', size: 1, uri: 'a' };

const fail = async () => {
  throw new Error();
};

const send = async (respond: () => Promise<boolean>, isArrived = true) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const { screens, shown } = mockNavigator({ top: 'Requests' });
  const sent: unknown[] = [];
  const followLink = jest.fn();
  let start = () => {};
  const app = runWorkers(combineReducers({ request: requestReducer }), function* () {
    yield* call(() => new Promise<void>((resolve) => (start = resolve)));
    yield* sendFormWithFiles({
      *send(SessionId): SagaGenerator<boolean> {
        sent.push(SessionId);
        navigateAfterLoading(followLink);
        return yield* call(respond);
      },
      isAccepted: (accepted) => accepted,
      *onSuccess() {
        yield* call(fail);
      },
      showSuccess: success(),
      showError: (accepted) => failure({ title: `accepted: ${accepted}` }),
    });
  });
  app.dispatch(startSessionLoading('form'));
  app.dispatch(startSessionSuccess('form', 'a'));
  app.dispatch(uploadFileLoading({ form: 'form', field: 'files', document }));
  if (isArrived) app.dispatch(uploadFileSuccess('form', 'a', '77'));
  start();
  await advanceTimers();
  return {
    sent,
    screens,
    shown: shown(),
    held: app.getState().request.uploads,
    linksFollowed: followLink.mock.calls.length,
  };
};

test('an accepted form shows success even if a later step fails, and its session closes', async () => {
  expect(await send(async () => true)).toMatchObject({
    sent: ['a'],
    shown: 'Success',
    held: {},
    linksFollowed: 1,
  });
});

test.each([
  ['rejects', async () => false, 'accepted: false'],
  ['fails to handle', fail, 'accepted: undefined'],
])('a form that the backend %s stays open with its files and shows the reason', async (_, respond, title) => {
  const { shown, screens, held, linksFollowed } = await send(respond);
  expect([shown, screens.at(-1)?.params]).toEqual(['Error', { title }]);
  expect(held.form?.files).toHaveLength(1);
  expect(linksFollowed).toBe(0);
});

test("a form isn't sent while a file is uploading", async () => {
  expect(await send(async () => true, false)).toMatchObject({ sent: [], screens: [] });
});

test('a session that opens while its form is being sent is closed, too', () => {
  mockNavigator();
  const { actions } = runWorkers(combineReducers({ request: requestReducer }), function* () {
    yield* put(startSessionLoading('form'));
    yield* sendFormWithFiles({
      *send(): SagaGenerator<boolean> {
        yield* put(startSessionSuccess('form', 'late'));
        return true;
      },
      isAccepted: Boolean,
      showSuccess: success(),
    });
  });
  expect(actions.at(-1)).toEqual(closeSessionLoading('form', 'late'));
});

import { AxiosError } from 'axios';
import { combineReducers } from 'redux';
import {
  mockEndpoints,
  type MockResponses,
  getPayload,
  type MockResponse,
  respondAfter,
} from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { postRefreshTokenError } from '@/core/session';
import type { RootState } from '@/core/state';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import * as phone from '@/platform/files/files';
import {
  closeSessionLoading,
  removeFileLoading,
  retryUploads,
  startSessionLoading,
  uploadFileLoading,
} from '../actions/uploads';
import { requestReducer } from '../reducer';
import { getUpload } from '../selectors';
import { hasFailed } from './files';
import { actionWatcher } from './watcher';

jest.mock('@/platform/files/files');
const { deleteFile, readBase64 } = jest.mocked(phone);

const refused: MockResponse = { status: 500 };

/** Starts a form with a mocked backend that opens the sessions "s1", "s2" … and keeps every file. */
const start = (responses: MockResponses = {}) => {
  jest.useFakeTimers();
  deleteFile.mockClear();
  readBase64.mockImplementation(async (uri) => `content of ${uri}`);
  let sessions = 0;
  const sent = mockEndpoints({
    StartSession: () => ({ data: { SessionId: `s${(sessions += 1)}` } }),
    UploadFile: ({ FileName }) => ({ data: { Id: `id of ${FileName}`, FileName: 'another name' } }),
    RemoveFile: {},
    CloseSession: {},
    ...responses,
  });
  const reducer = combineReducers({
    request: requestReducer,
    mock: mockReducer,
    auth: () => ({ token: 'T' }),
  });
  const app = runWorkers(reducer, actionWatcher);
  const files = () => getUpload(app.getState() as unknown as RootState, 'form')?.files ?? [];
  return {
    open: () => app.dispatch(startSessionLoading('form')),
    leave: (session?: string) => app.dispatch(closeSessionLoading('form', session)),
    pick: (name: string) => {
      const document = { name, type: 'image/png', size: 1, uri: name };
      app.dispatch(uploadFileLoading({ form: 'form', field: 'files', document }));
    },
    loseToken: () => app.dispatch(postRefreshTokenError(true)),
    reconnect: () => app.dispatch(retryUploads()),
    remove: (name: string) => app.dispatch(removeFileLoading('form', name)),
    files: () =>
      files().map(
        (file) => `${file.name} ${file.loaded ? 'on its way' : hasFailed(file) ? 'failed' : 'arrived'}`,
      ),
    calls: () =>
      sent.map((call) => {
        const { SessionId, FileName } = getPayload(call);
        return [call.url?.split('/').at(-1), SessionId, FileName].filter(Boolean).join(' ');
      }),
    deleted: () => deleteFile.mock.calls.flat(),
    told: () => app.types().filter((type) => type === 'START_SESSION_ERROR' || type === 'REMOVE_FILE_ERROR'),
  };
};

test('files picked before there is a session wait for it, and the app keeps its own names of them', async () => {
  const form = start({ StartSession: () => respondAfter(2000, { data: { SessionId: 's1' } }) });
  form.open();
  form.pick('a');
  form.pick('b');
  expect([form.files(), readBase64.mock.calls]).toEqual([['a on its way', 'b on its way'], []]);
  await advanceTimers();
  expect(form.files()).toEqual(['a arrived', 'b arrived']);
  expect(form.calls()).toEqual(['StartSession', 'UploadFile s1 a', 'UploadFile s1 b']);
});

test.each([
  ['is rejected', refused],
  ['has no id', { data: {} }],
])('a session that %s shows an error, and the next file opens another', async (_, reply) => {
  const form = start({ StartSession: reply });
  form.open();
  await advanceTimers();
  form.pick('a');
  form.pick('b');
  await advanceTimers();
  expect([form.files(), form.told()]).toEqual([
    ['a failed', 'b failed'],
    ['START_SESSION_ERROR', 'START_SESSION_ERROR'],
  ]);
  form.remove('a');
  await advanceTimers();
  expect(form.files()).toEqual(['b failed']);
});

test.each([
  ['that the backend rejects', { UploadFile: refused }],
  ['that gets no id', { UploadFile: { data: {} } }],
  ["that can't be read", {}],
])('a file %s is shown as failed', async (reason, responses: MockResponses) => {
  const form = start(responses);
  if (reason.includes('read')) readBase64.mockRejectedValue(new Error());
  form.open();
  form.pick('a');
  await advanceTimers();
  expect([form.files(), form.told()]).toEqual([['a failed'], []]);
});

test('a file removed during its upload is removed from the session, too', async () => {
  const session = new Set<unknown>();
  const form = start({
    UploadFile: async ({ FileName }) => {
      const reply = await respondAfter(2000, { data: { Id: '77' } });
      session.add(FileName);
      return reply;
    },
    RemoveFile: ({ FileName }) => ({ data: session.delete(FileName) }),
  });
  form.open();
  form.pick('a');
  await jest.advanceTimersByTimeAsync(1000);
  form.remove('a');
  expect(form.files()).toEqual(['a on its way']);
  await advanceTimers();
  expect([form.files(), form.calls().at(-1), session.size]).toEqual([[], 'RemoveFile s1 a', 0]);
});

test.each([refused, { data: { Success: false } }])(
  'a file that the backend fails to remove stays listed, and an error is shown',
  async (RemoveFile) => {
    const form = start({ RemoveFile });
    form.open();
    form.pick('a');
    await advanceTimers();
    form.remove('a');
    await advanceTimers();
    expect([form.files(), form.told()]).toEqual([['a arrived'], ['REMOVE_FILE_ERROR']]);
  },
);

test('closing a form cancels its uploads, and closes a session that opens late', async () => {
  let replies = 0;
  const form = start({
    StartSession: () =>
      respondAfter(replies === 0 ? 1000 : 3000, { data: { SessionId: `s${(replies += 1)}` } }),
  });
  form.open();
  form.pick('a');
  form.leave();
  form.pick('too late');
  form.open();
  form.pick('b');
  await advanceTimers();
  expect(form.files()).toEqual(['b arrived']);
  expect(form.calls()).toEqual(['StartSession', 'StartSession', 'UploadFile s1 b', 'CloseSession s2']);
  form.leave('s1');
  await advanceTimers();
  expect([form.files(), form.calls().at(-1)]).toEqual([[], 'CloseSession s1']);
});

test("a document's copy is deleted when its upload ends or its form closes, not before", async () => {
  const form = start({
    UploadFile: ({ FileName }) =>
      FileName === 'refused' ? { status: 413 } : respondAfter(2000, { data: { Id: '77' } }),
  });
  form.open();
  form.pick('refused');
  form.pick('kept');
  await jest.advanceTimersByTimeAsync(1000);
  expect([form.files(), form.deleted()]).toEqual([['refused on its way', 'kept on its way'], []]);
  await advanceTimers();
  expect([form.files(), form.deleted().sort()]).toEqual([
    ['refused failed', 'kept arrived'],
    ['kept', 'refused'],
  ]);
  form.pick('given up');
  form.leave();
  expect(form.deleted()).toContain('given up');
});

/** Opens a form whose calls to these paths get no response until `goOnline`. */
const startOffline = (...paths: string[]) => {
  let isOnline = false;
  const respond = () =>
    isOnline
      ? respondAfter(2000, { data: { SessionId: 's1', Id: '77' } })
      : Promise.reject(new AxiosError('Network Error'));
  const form = start(Object.fromEntries(paths.map((path) => [path, respond])));
  form.open();
  return { ...form, goOnline: () => (isOnline = true) };
};

test.each([['UploadFile'], ['StartSession', 'UploadFile']])(
  'photos without a response from %s are kept, and sent one by one when the phone is connected again',
  async (...paths) => {
    const form = startOffline(...paths);
    form.pick('a');
    form.pick('b');
    await advanceTimers();
    const alerts = form.told();
    form.reconnect();
    await advanceTimers();
    expect([form.files(), form.deleted()]).toEqual([['a failed', 'b failed'], []]);

    form.goOnline();
    readBase64.mockClear();
    form.reconnect();
    await jest.advanceTimersByTimeAsync(paths.length * 2000 - 1000);
    expect([form.files(), readBase64.mock.calls]).toEqual([['a on its way', 'b on its way'], [['a']]]);
    await advanceTimers();
    expect([form.files(), form.deleted()]).toEqual([
      ['a arrived', 'b arrived'],
      ['a', 'b'],
    ]);
    expect(form.told()).toEqual(alerts);
  },
);

test.each([
  ['the backend has a temporary error', 500],
  ['the backend gets too many requests', 429],
  ['the access token has expired and no new one arrives', 401],
])('a photo is kept if %s', async (_, status) => {
  const form = start({ UploadFile: { status } });
  form.open();
  form.pick('a');
  await advanceTimers();
  form.loseToken();
  await advanceTimers();
  expect([form.files(), form.deleted()]).toEqual([['a failed'], []]);
});

type Form = ReturnType<typeof startOffline>;

test.each<[string, (form: Form) => void, files: string[]]>([
  ['it is removed', (form) => form.remove('a'), []],
  ['another one replaces it', (form) => form.pick('a'), ['a arrived']],
  ['its form closes', (form) => form.leave('s1'), []],
])('the copy of a photo without a response is deleted when %s', async (_, drop, files) => {
  const form = startOffline('UploadFile');
  form.pick('a');
  await advanceTimers();
  form.goOnline();
  drop(form);
  await jest.advanceTimersByTimeAsync(1000);
  expect(form.deleted()).toEqual(['a']);
  form.reconnect();
  await advanceTimers();
  expect(form.files()).toEqual(files);
});

test('a photo whose removal fails is still sent, but not before', async () => {
  const form = startOffline('UploadFile', 'RemoveFile');
  form.pick('a');
  await advanceTimers();
  form.remove('a');
  form.reconnect();
  await advanceTimers();
  expect([form.files(), form.deleted(), form.calls().at(-1)]).toEqual([['a failed'], [], 'RemoveFile s1 a']);
  form.goOnline();
  form.reconnect();
  await advanceTimers();
  expect(form.files()).toEqual(['a arrived']);
});

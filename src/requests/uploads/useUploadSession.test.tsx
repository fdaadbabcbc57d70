import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { combineReducers } from 'redux';
import { tryGoBack, navigateTo } from '@/core/navigation/navigator';
import { setTestNavigator } from '@/core/navigation/testing';
import type { RootState } from '@/core/state';
import { runWorkers } from '@/core/workers/testing';
import { deleteFile } from '@/platform/files/files';
import {
  removeFileError,
  removeFileSuccess,
  startSessionSuccess,
  uploadFileError,
  uploadFileSuccess,
} from '../actions/uploads';
import { requestReducer } from '../reducer';
import { getFiles, getActiveFormId, getSessionId } from '../selectors';
import { type UploadSession, useActiveUploadSession, useUploadSession } from './useUploadSession';

jest.mock('@/platform/files/files');

const Stack = createStackNavigator();
const Home = () => null;

const photo = (name: string, uri = `file:///${name}`) => ({ name, type: 'image/png', size: 1, uri });

const start = () => {
  const inFront: { form?: UploadSession } = {};
  const Form = () => {
    const form = useUploadSession();
    useEffect(() => void (inFront.form = form));
    return null;
  };
  const Recap = () => {
    const form = useActiveUploadSession();
    useEffect(() => void (inFront.form = form));
    return null;
  };
  const store = runWorkers(combineReducers({ request: requestReducer }), function* () {});
  const state = () => store.getState() as RootState;
  render(
    <Provider store={store}>
      <NavigationContainer ref={setTestNavigator}>
        <Stack.Navigator screenOptions={{ animation: 'slide_from_right' }}>
          <Stack.Screen component={Home} name="Home" />
          <Stack.Screen component={Form} name="OpenAccidentSummary" />
          <Stack.Screen component={Form} name="Requests" />
          <Stack.Screen component={Recap} name="RequestSummary" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

  return {
    session: () => getSessionId(state()),
    files: () => getFiles(state()).map(({ name, loaded }) => name + (loaded ? ' on its way' : '')),
    use: (press: (form: UploadSession) => void) => act(() => press(inFront.form!)),
    tell: (create: (form: string) => Parameters<typeof store.dispatch>[0]) =>
      act(() => void store.dispatch(create(getActiveFormId(state())!))),
    open: (name: 'OpenAccidentSummary' | 'Requests' | 'RequestSummary') =>
      act(() => navigateTo(name, {} as never)),
    leave: () => act(() => void tryGoBack()),
    /** Actions that open or close a session. */
    calls: () =>
      store.actions
        .filter(({ type }) => type.endsWith('SESSION_LOADING'))
        .map((action) => {
          const { params } = (action as { apiParams?: { params?: { SessionId?: string } } }).apiParams!;
          return [action.type.split('_')[0], params?.SessionId].filter(Boolean).join(' ');
        }),
  };
};

test('each form has files of its own, and closes its own session alone', () => {
  const app = start();
  app.open('OpenAccidentSummary');
  app.tell((form) => startSessionSuccess(form, 'a'));
  app.use(({ addFile }) => addFile(photo('car'), 'files'));

  app.open('Requests');
  expect(app.files()).toEqual([]);
  app.tell((form) => startSessionSuccess(form, 'b'));
  app.leave();
  expect([app.session(), ...app.files()]).toEqual(['a', 'car on its way']);
  expect(app.calls()).toEqual(['START', 'START', 'CLOSE b']);
});

test('files added in a summary belong to its form, and stay when the summary closes', () => {
  const app = start();
  app.open('Requests');
  app.tell((form) => startSessionSuccess(form, 'a'));
  app.open('RequestSummary');
  app.use(({ addFile }) => addFile(photo('car'), 'files'));
  app.leave();
  expect([app.session(), ...app.files()]).toEqual(['a', 'car on its way']);
  expect(app.calls()).toEqual(['START']);
});

test('a form whose session was closed opens another one, without files', () => {
  const app = start();
  app.open('Requests');
  app.use(({ addFile }) => addFile(photo('early'), 'files'));
  expect(app.files()).toEqual(['early on its way']);
  app.tell((form) => startSessionSuccess(form, 'a'));
  app.use(({ discardFiles }) => discardFiles());
  expect([app.session(), ...app.files()]).toEqual([undefined]);
  app.leave();
  expect(app.calls()).toEqual(['START', 'CLOSE a', 'START', 'CLOSE']);
});

test('a file is listed once, but can be added again while the first one is being removed', () => {
  const app = start();
  app.open('Requests');
  app.use(({ addFile }) => ['1', '2'].forEach((uri) => addFile(photo('a.b.jpg', uri), 'files')));
  expect(jest.mocked(deleteFile).mock.calls).toEqual([['2']]);
  app.use(({ removeFile }) => removeFile('a.b.jpg'));
  app.use(({ addFile }) => addFile(photo('a.b.jpg'), 'files'));
  expect(app.files()).toEqual(['a.b.jpg on its way', 'a.b (2).jpg on its way']);
});

test('a file whose upload failed is replaced when it is picked again', () => {
  const app = start();
  app.open('Requests');
  app.use(({ addFile }) => addFile(photo('a'), 'files'));
  app.tell((form) => uploadFileError(form, 'a'));
  expect(app.files()).toEqual(['a']);
  app.use(({ addFile }) => ['1', '2'].forEach((uri) => addFile(photo('a', uri), 'files')));
  expect(app.files()).toEqual(['a on its way']);
  app.use(({ areReady }) => expect(areReady()).toBe(false));
});

test('a file removed during its upload blocks the form until it is removed from the session, too', () => {
  const app = start();
  app.open('Requests');
  const isReady = (...required: 'files'[]) => {
    let ready = false;
    app.use(({ areReady }) => (ready = areReady(...required)));
    return ready;
  };
  expect([isReady(), isReady('files')]).toEqual([true, false]);

  app.use(({ addFile }) => ['a', 'b'].forEach((name) => addFile(photo(name), 'files')));
  app.use(({ removeFile }) => removeFile('a'));
  app.tell((form) => uploadFileError(form, 'b'));
  app.tell((form) => uploadFileSuccess(form, 'a', '77'));
  expect([app.files(), isReady()]).toEqual([['a on its way', 'b'], false]);
  app.tell((form) => removeFileError(form, 'a'));
  expect(isReady('files')).toBe(true);
  app.tell((form) => removeFileSuccess(form, 'a'));
  expect([app.files(), isReady(), isReady('files')]).toEqual([['b'], true, false]);
});

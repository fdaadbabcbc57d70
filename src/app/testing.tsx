import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { rootReducer } from '@/app/store/rootReducer';
import { rootWatcher } from '@/app/store/rootWatcher';
import { loadLazyParts } from '@/app/stacks/lazy';
import '@/app/lazyParts';
import { MainStack } from '@/app/stacks/MainStack';
import {
  getUrl,
  mockEndpoints,
  type MockResponses,
  getPayload,
  type MockResponse,
} from '@/core/backend/testing';
import { getTopRoute, setNavigator } from '@/core/navigation/navigator';
import { runWorkers } from '@/core/workers/testing';
import { mockDevice } from '@/platform/testing';
import { getLoginUrlLoading } from '@/access/actions/login';

/**
 * The mocked encryption wraps texts in `<…>`, so that tests can tell them from plain text and still read
 * them.
 */
const basics: MockResponses = {
  loginEndpoint: { data: { url: 'https://id.example/v1.0/token' } },
  EncryptAES: ({ Data }) => ({ data: { Result: `<${Data}>` } }),
  DecryptAES: ({ Data }) => ({ data: { Result: Data } }),
};

/** Encrypted response with this content. */
export const encryptedResponse = (content: unknown): MockResponse => ({
  data: { Data: JSON.stringify(content) },
});

export const advanceTimers = (time = 5000) => act(() => jest.advanceTimersByTimeAsync(time));

/** Opens the app on its login screen, with a mocked backend. */
export const openApp = async (responses: MockResponses, company: '1' | '3' = '1') => {
  jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00') });
  mockDevice({ company });
  await loadLazyParts();

  const sent = mockEndpoints({ ...basics, ...responses });
  const app = runWorkers(rootReducer, rootWatcher);
  render(
    <Provider store={app}>
      <NavigationContainer navigationInChildEnabled onUnhandledAction={() => {}} ref={setNavigator}>
        <MainStack />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => app.dispatch(getLoginUrlLoading()));
  await advanceTimers();
  return {
    ...app,
    requestsTo: (end: string) => sent.filter((call) => getUrl(call).endsWith(end)).map(getPayload),
  };
};

export const type = (label: string, text: string) => {
  const field = screen.getAllByLabelText(label).at(-1)!;
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: text } });
  return field;
};

export const press = async (text: string) => {
  fireEvent.click(screen.getAllByText(text).at(-1)!);
  await advanceTimers();
};

export const canPress = (name: string) =>
  !(screen.getAllByRole('button', { name }).at(-1) as HTMLButtonElement).disabled;

export const goBack = async () => {
  fireEvent.click(screen.getAllByLabelText('Indietro').at(-1)!);
  await advanceTimers();
};

/** Value of the last field with this label. */
export const valueOf = (label: string) => (screen.getAllByLabelText(label).at(-1) as HTMLInputElement).value;

export const getCurrentScreen = () => getTopRoute()?.name;

import { act, fireEvent, screen } from '@testing-library/react';
import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { renderScreens } from '@/core/navigation/testing';
import { open } from '@/platform/lifecycle/links';
import { mockDevice } from '@/platform/testing';
import { AppWebView } from './AppWebView';
import { isAllowedInApp } from './isAllowedInApp';

test.each([
  ['https://corvena.example/rinnovo', true],
  ['https://www.Corvena.example:8443/', true],
  ['http://localhost/sites/corvena/', true],
  ['https://corvena.example.evil.it/', false],
  ['https://evilcorvena.example/', false],
  ['https://corvena.example@evil.it/', false],
  ['https://evil.it\\@corvena.example/', false],
  ['https://evil.it/#.corvena.example', false],
  ['intent://corvena.example/', false],
  ['tel:800000001', false],
  ['corvena.example', false],
])('%s inside the app: %s', (url, isAllowed) => {
  expect(isAllowedInApp(url)).toBe(isAllowed);
});

interface PhoneView extends WebViewProps {
  onError: () => void;
  originWhitelist: string[];
  ref: Ref<object>;
}

/** The package's own handlers of the events that a phone sends, for the view rendered last. */
let mockPage: Record<string, (event: object) => void>;
const mockCallback = jest.fn();
const mockMount = jest.fn();
const mockScript = jest.fn();

jest.mock('@/platform/webView/WebView', () => jest.requireActual('../../platform/webView/WebView.tsx'));
jest.mock('@/platform/lifecycle/links');
jest.mock('react-native-webview', () => {
  const { useImperativeHandle, useState } = jest.requireActual('react');
  const { useWebViewLogic } = jest.requireActual('react-native-webview/lib/WebViewShared');

  const WebView = (props: PhoneView) => {
    const { viewState, ...handlers } = useWebViewLogic({
      ...props,
      onHttpErrorProp: props.onHttpError,
      onRenderProcessGoneProp: props.onRenderProcessGone,
      onShouldStartLoadWithRequestProp: props.onShouldStartLoadWithRequest,
      onShouldStartLoadWithRequestCallback: mockCallback,
    });
    mockPage = handlers;
    useState(() => mockMount(props.source));
    useImperativeHandle(props.ref, () => ({ injectJavaScript: mockScript }));
    return viewState === 'ERROR'
      ? props.renderError?.('', -1009, 'The Internet connection appears to be offline.')
      : null;
  };
  return { WebView };
});

const source = { uri: 'https://corvena.example', method: 'POST', body: 'p=token' } as const;
const isLoading = () => Boolean(screen.queryByRole('progressbar'));

const openPage = () => {
  jest.clearAllMocks();
  renderScreens({ WebPage: () => <AppWebView source={source} /> });
};

test('a page that fails can be retried, and its address is not logged', () => {
  openPage();
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const nativeEvent = { url: 'https://corvena.example/sso?token=secret' };
  act(() => {
    mockPage.onLoadingError({ nativeEvent, persist: () => {}, isDefaultPrevented: () => false });
    mockPage.onHttpError({ nativeEvent });
  });
  expect(warn).not.toHaveBeenCalled();
  expect(isLoading()).toBe(false);
  fireEvent.click(screen.getByText('Riprova'));
  expect(mockMount.mock.calls).toEqual([[source], [source]]);
});

test.each([
  ['a link to an unknown site', { url: 'https://bank.example/', isTopFrame: true }, false],
  ["an unknown site in an iPhone's frame", { url: 'https://bank.example/', isTopFrame: false }, true],
  ["a phone number in an iPhone's frame", { url: 'tel:800000001', isTopFrame: false }, false],
  [
    'a form on an iPhone',
    { url: 'https://bank.example/', isTopFrame: true, navigationType: 'formsubmit' },
    true,
  ],
  [
    'an unencrypted form',
    { url: 'http://bank.example/', isTopFrame: true, navigationType: 'formsubmit' },
    false,
  ],
  ['a link on Android', { url: 'https://bank.example/' }, false],
  ["a frame's own content on Android", { url: 'blob:https://corvena.example/1' }, true],
])('%s', async (_, nativeEvent, isInside) => {
  mockDevice({ os: 'isTopFrame' in nativeEvent ? 'ios' : 'android' });
  openPage();
  await act(async () => mockPage.onShouldStartLoadWithRequest({ nativeEvent }));
  expect(mockCallback.mock.calls[0][0]).toBe(isInside);
  expect(jest.mocked(open).mock.calls).toEqual(isInside ? [] : [[nativeEvent.url]]);
  // No phone reports the end of a page that it doesn't load.
  expect(isLoading()).toBe(isInside);
});

test.each([
  ['is installed', 'bank://pay', 0],
  ['is missing', undefined, 1],
])('a link to an app that %s', async (_, installed, calls) => {
  openPage();
  jest.mocked(open).mockImplementation(async (url) => {
    if (url !== installed) throw new Error('No app opens this.');
  });
  const url = 'intent://pay#Intent;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fbank.example%2F%22;end';
  await act(async () => mockPage.onShouldStartLoadWithRequest({ nativeEvent: { url } }));
  expect(mockCallback.mock.calls[0][0]).toBe(false);
  expect(open).toHaveBeenCalledWith('bank://pay');
  // The page itself navigates, so that its link is checked like any other.
  expect(mockScript.mock.calls).toEqual(Array(calls).fill(['location.assign("https://bank.example/\\"")']));
});

test('on Android, a page that only changes its address is not loading', () => {
  openPage();
  act(() => mockPage.onLoadingFinish({ nativeEvent: { loading: false } }));
  act(() => mockPage.onLoadingStart({ nativeEvent: { loading: false } }));
  expect(isLoading()).toBe(false);
});

test('a page whose process has ended loads again, but not for ever', () => {
  jest.useFakeTimers();
  openPage();
  const start = () => act(() => mockPage.onLoadingStart({ nativeEvent: { loading: true } }));
  const endProcess = () => act(() => mockPage.onRenderProcessGone({}));
  start();
  act(() => void jest.advanceTimersByTime(60_000));
  endProcess();
  expect(mockMount.mock.calls).toEqual([[source], [source]]);

  start();
  endProcess();
  expect(mockMount).toHaveBeenCalledTimes(2);
  fireEvent.click(screen.getByText('Riprova'));
  expect(mockMount).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

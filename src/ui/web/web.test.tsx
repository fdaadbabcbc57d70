import { render } from '@testing-library/react';
import type { WebViewProps } from 'react-native-webview';
import type * as Phone from '@/platform/WebView';
import { isAllowedInApp } from './allowedHosts';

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

type View = Required<Pick<WebViewProps, 'onError' | 'onHttpError' | 'originWhitelist' | 'renderError'>> & {
  onShouldStartLoadWithRequest: (event: { url: string }) => boolean;
};

jest.mock('react-native-webview', () => {
  const { useWebViewLogic } = jest.requireActual('react-native-webview/lib/WebViewShared');

  /** A page that fails and then navigates to an address that no browser supports. */
  const FailingView = ({ onShouldStartLoadWithRequest, ...props }: View) => {
    const view = useWebViewLogic({
      ...props,
      onHttpErrorProp: props.onHttpError,
      onShouldStartLoadWithRequestProp: onShouldStartLoadWithRequest,
      onShouldStartLoadWithRequestCallback: () => {},
    });
    const nativeEvent = { url: 'partner://sso?token=secret' };
    view.onLoadingError({ nativeEvent, persist: () => {}, isDefaultPrevented: () => true });
    view.onHttpError({ nativeEvent });
    view.onShouldStartLoadWithRequest({ nativeEvent });
    return props.renderError('NSURLErrorDomain', -1009, 'The Internet connection appears to be offline.');
  };
  return { WebView: FailingView };
});

test('a page that fails or opens outside the app stops loading, and its address is not logged', async () => {
  const { WebView } = jest.requireActual<typeof Phone>('../../platform/WebView.tsx');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const mayLoad = jest.fn(() => false);
  const end = jest.fn();
  const { container } = render(
    <WebView
      failure={<p>Riprova</p>}
      mayLoad={mayLoad}
      onLoadEnd={end}
      onLoadStart={() => {}}
      onProgress={() => {}}
      source={{ uri: 'https://corvena.example' }}
    />,
  );
  await Promise.resolve();
  expect(mayLoad).toHaveBeenCalledWith('partner://sso?token=secret');
  expect(container.textContent).toBe('Riprova');
  expect(end).toHaveBeenCalledTimes(2);
  expect(warn).not.toHaveBeenCalled();
});

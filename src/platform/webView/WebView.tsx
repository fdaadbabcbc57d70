import { type ReactElement, useRef, useState } from 'react';
import { PermissionsAndroid, StyleSheet, View } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { device } from '../device';
import { trackNavigation } from './webViewNavigation';

export interface WebPageSource {
  uri: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
}

export interface WebViewProps {
  source: WebPageSource;
  /** Whether `page` may navigate to this address. Not called for its frames and forms. */
  mayLoad: (url: string, page?: string) => boolean;
  /** Called for every other address. `navigate` opens another one in the page, if it may load. */
  openOutside: (url: string, navigate: (url: string) => void) => void;
  /** Called for a pressed link to a PDF on an iPhone, where it would replace the page. */
  openDocument: (url: string) => void;
  onLoadStart: () => void;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  onLoadEnd: () => void;
  /** The phone ended the page's process, usually in the background. The view stays blank. */
  onProcessEnd: () => void;
  /** Rendered instead of a page that fails to load. */
  failure: ReactElement;
}

/** By default the view logs the address of a page that fails, which contains the customer's tokens. */
const noop = () => {};

const everywhere = ['*'];

const PDF = /^[^?#]+\.pdf($|[?#])/i;

const isDocumentLink = ({ url, navigationType }: ShouldStartLoadRequest) =>
  navigationType === 'click' && PDF.test(url);

export const WebView = ({
  source,
  mayLoad,
  openOutside,
  openDocument,
  onLoadStart,
  onProgress,
  onLoadEnd,
  onProcessEnd,
  failure,
}: WebViewProps) => {
  const page = useRef<PhoneWebView<object>>(null);
  const [navigation] = useState(trackNavigation);

  const navigate = (url: string) => page.current?.injectJavaScript(`location.assign(${JSON.stringify(url)})`);

  return (
    <PhoneWebView
      // An iPhone would show video calls in full screen, without the page's buttons.
      allowsInlineMediaPlayback
      androidLayerType="hardware"
      cacheEnabled={false}
      // By default, pages on iPhones stop as the finger lifts. Android would crash: it expects a number.
      decelerationRate={device.os === 'ios' ? 'normal' : undefined}
      // Android shows these two when a page starts a download. By default they are in English.
      downloadingMessage="Download in corso"
      geolocationEnabled
      javaScriptEnabled
      lackPermissionToDownloadMessage="Non hai fornito le autorizzazioni necessarie"
      // In a video call, the other person appears without a tap.
      mediaPlaybackRequiresUserAction={false}
      onContentProcessDidTerminate={onProcessEnd}
      onError={noop}
      onHttpError={noop}
      onLoadEnd={onLoadEnd}
      onLoadProgress={({ nativeEvent }) => {
        navigation.handleProgress(nativeEvent.progress);
        onProgress(nativeEvent.progress);
      }}
      onLoadStart={({ nativeEvent }) => {
        navigation.handleLoadStart(nativeEvent);
        // Android also reports the new address of a page that doesn't load, and would never report its end.
        if (device.os === 'ios' || nativeEvent.loading) onLoadStart();
      }}
      onRenderProcessGone={onProcessEnd}
      onShouldStartLoadWithRequest={(request) => {
        const { url } = request;
        const isAllowed = navigation.allows(request, mayLoad);
        const isDocument = isAllowed && isDocumentLink(request);
        if (isAllowed && !isDocument) return true;
        // Android waits only 250 ms for the result, but opening another app can take longer.
        queueMicrotask(() => (isDocument ? openDocument(url) : openOutside(url, navigate)));
        // An iPhone also calls this for the first page, and never calls `onLoadEnd` for a blocked page.
        onLoadEnd();
        return false;
      }}
      originWhitelist={everywhere}
      ref={page}
      // The default message is in English, and for developers.
      renderError={() => <View style={StyleSheet.absoluteFill}>{failure}</View>}
      // Links to a new window open in this view, as on iPhones. Android's browser wouldn't have the session.
      setSupportMultipleWindows={false}
      sharedCookiesEnabled
      source={source}
      style={styles.page}
    />
  );
};

/** On Android, pages only offer the camera if the app may already use it. iPhones ask by themselves. */
export const requestPageCamera = () => {
  if (device.os === 'android') PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA).catch(noop);
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });

import { type ReactElement, useRef } from 'react';
import { PermissionsAndroid, StyleSheet, View } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { device } from './device';

export interface WebPageSource {
  uri: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
}

export interface WebViewProps {
  source: WebPageSource;
  /**
   * Called for every address that the page navigates to, but not for its frames and forms. `navigate` opens
   * another address in the page, if it may load.
   */
  mayLoad: (url: string, navigate: (url: string) => void) => boolean;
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

/** Other addresses in a frame, such as a phone number or a bank's app, open outside. */
const FRAME_CONTENT = /^(https?|about|blob|data):/i;

/** Content that the page creates itself. */
const OWN_CONTENT = /^(blob|data):/i;

/** Frames and forms may have any host. Android asks only about frames that the page fills itself. */
const isPartOfPage = ({ url, isTopFrame, navigationType }: ShouldStartLoadRequest) => {
  // Android doesn't report which of them are frames.
  if (device.os === 'android') return OWN_CONTENT.test(url);
  // The browser would open a bank's page without the data of the payment.
  if (navigationType === 'formsubmit' && url.startsWith('https:')) return true;
  return !isTopFrame && FRAME_CONTENT.test(url);
};

export const WebView = ({
  source,
  mayLoad,
  onLoadStart,
  onProgress,
  onLoadEnd,
  onProcessEnd,
  failure,
}: WebViewProps) => {
  const page = useRef<PhoneWebView<object>>(null);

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
      onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
      onLoadStart={({ nativeEvent }) => {
        // Android also reports the new address of a page that doesn't load, and would never report its end.
        if (device.os === 'ios' || nativeEvent.loading) onLoadStart();
      }}
      onRenderProcessGone={onProcessEnd}
      onShouldStartLoadWithRequest={(request) => {
        const isAllowed = isPartOfPage(request) || mayLoad(request.url, navigate);
        // An iPhone also calls this for the first page, and never calls `onLoadEnd` for a blocked page.
        if (!isAllowed) onLoadEnd();
        return isAllowed;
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

/** On Android, pages offer the camera for attachments only if the app may already use it. iPhones ask by themselves. */
export const requestPageCamera = () => {
  if (device.os === 'android') PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA).catch(noop);
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });

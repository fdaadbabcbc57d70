import type { ReactElement } from 'react';
import { NativeModules, StyleSheet, View } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import { device } from './device';

export interface WebPageSource {
  uri: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
}

export interface WebViewProps {
  source: WebPageSource;
  /** Called for every address that the page navigates to. */
  mayLoad: (url: string) => boolean;
  onLoadStart: () => void;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  onLoadEnd: () => void;
  /** Rendered instead of a page that fails to load. */
  failure: ReactElement;
}

/** By default the view logs the address of a page that fails, which contains the customer's tokens. */
const noop = () => {};

const everywhere = ['*'];

export const WebView = ({ source, mayLoad, onLoadStart, onProgress, onLoadEnd, failure }: WebViewProps) => (
  <PhoneWebView
    androidLayerType="hardware"
    cacheEnabled={false}
    geolocationEnabled
    javaScriptEnabled
    onError={noop}
    onHttpError={noop}
    onLoadEnd={onLoadEnd}
    onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
    onLoadStart={onLoadStart}
    onShouldStartLoadWithRequest={({ url }) => {
      const isAllowed = mayLoad(url);
      // An iPhone also calls this for the first page, and never calls `onLoadEnd` for a page that is blocked.
      if (!isAllowed) onLoadEnd();
      return isAllowed;
    }}
    originWhitelist={everywhere}
    // The default message is in English, and for developers.
    renderError={() => <View style={StyleSheet.absoluteFill}>{failure}</View>}
    sharedCookiesEnabled
    source={source}
    style={styles.page}
  />
);

/** Clears the data that pages stored on the phone. iOS stores none. */
export const cleanWebViewCache = () => {
  if (device.os === 'android') NativeModules.CacheManager.cleanWebViewCache();
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });

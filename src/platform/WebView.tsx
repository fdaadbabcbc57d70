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
  /** Asked for every address that the page wants to go to. */
  mayLoad: (url: string) => boolean;
  onLoadStart: () => void;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  onLoadEnd: () => void;
  /** Takes the place of a page that fails to load. */
  failure: ReactElement;
}

/** Left to itself the view prints the address of a page that fails, and with it the customer's tokens. */
const keepSilent = () => {};

const everywhere = ['*'];

export const WebView = ({ source, mayLoad, onLoadStart, onProgress, onLoadEnd, failure }: WebViewProps) => (
  <PhoneWebView
    androidLayerType="hardware"
    cacheEnabled={false}
    geolocationEnabled
    javaScriptEnabled
    onError={keepSilent}
    onHttpError={keepSilent}
    onLoadEnd={onLoadEnd}
    onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
    onLoadStart={onLoadStart}
    onShouldStartLoadWithRequest={({ url }) => {
      const isAllowed = mayLoad(url);
      // An iPhone asks for the first page too, and tells no end of one that may not load.
      if (!isAllowed) onLoadEnd();
      return isAllowed;
    }}
    originWhitelist={everywhere}
    // Its own message is in English, and for developers.
    renderError={() => <View style={StyleSheet.absoluteFill}>{failure}</View>}
    sharedCookiesEnabled
    source={source}
    style={styles.page}
  />
);

/** Forgets what pages left on the phone; iOS keeps nothing of them. */
export const cleanWebViewCache = () => {
  if (device.os === 'android') NativeModules.CacheManager.cleanWebViewCache();
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });

import { StyleSheet } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';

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
}

/** Left to itself the view prints the address of a page that fails, and with it the customer's tokens. */
const keepSilent = () => {};

const everywhere = ['*'];

export const WebView = ({ source, mayLoad, onLoadStart, onProgress, onLoadEnd }: WebViewProps) => (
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
    onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
    originWhitelist={everywhere}
    sharedCookiesEnabled
    source={source}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });

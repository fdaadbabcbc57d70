import { StyleSheet, View } from 'react-native';
import { getUseMockData } from '@/core/demo/selectors';
import { useAppSelector } from '@/core/state';
import type { WebPageSource } from '@/platform/WebView';
import { colors } from '@/ui/theme';
import { AppWebView } from './AppWebView';
import { WebViewMock } from './WebViewMock';

/** A page of the web inside the app. */
export const WebPage = ({ route }: { route: { params: WebPageSource } }) => {
  const isDemo = useAppSelector(getUseMockData);

  return (
    <View style={styles.screen}>
      {isDemo ? <WebViewMock source={route.params} /> : <AppWebView source={route.params} />}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bk3 } });

import { StyleSheet, View } from 'react-native';
import { getUseMockData } from '@/core/demo/selectors';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { colors } from '@/ui/theme';
import { AppWebView } from './AppWebView';
import { WebViewMock } from './WebViewMock';

export const WebPage = ({ route }: RouteProps<'WebPage'>) => {
  const isDemo = useAppSelector(getUseMockData);

  return (
    <View style={styles.screen}>
      {isDemo ? <WebViewMock source={route.params} /> : <AppWebView source={route.params} />}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bk3 } });

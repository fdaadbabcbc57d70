import { StyleSheet } from 'react-native';
import { isLusentaBuild } from '@/core/configuration/native';
import { webViewNameResolver } from '@/core/links/webViewNameResolver';
import { useLocalization } from '@/core/texts/useLocalization';
import type { WebPageSource } from '@/platform/webView/WebView';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Replaces web pages in the demo, and names the page. */
export const WebViewMock = ({ source }: { source: WebPageSource }) => {
  const { t } = useLocalization();
  const name = webViewNameResolver(source, isLusentaBuild());

  const describe = () => {
    if (name.includes('Bandyer')) return t('common.prototipe.the_user_will_be_redirected_to_chat_service');
    if (name.includes('Review')) return t('common.prototipe.the_user_will_be_able_to_evaluate_app');
    return t('common.prototipe.the_user_will_be_redirected_to_site_of') + name;
  };

  return <Text style={styles.text}>{describe()}</Text>;
};

const styles = StyleSheet.create({
  text: { margin: 8, color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
});

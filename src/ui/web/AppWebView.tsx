import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openUrl } from '@/core/links/openUrl';
import { AboveKeyboard } from '@/platform/aboveKeyboard';
import { cleanWebViewCache, type WebPageSource, WebView } from '@/platform/WebView';
import { ProgressBar } from '@/ui/flow/ProgressBar';
import { useDisableHardwareBack } from '@/ui/header/headerBack';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { colors } from '@/ui/theme';
import { isAllowedInApp } from './allowedHosts';

/** Opens other hosts outside the app. */
const mayLoad = (url: string) => {
  const isInside = isAllowedInApp(url);
  if (!isInside) void openUrl(url);
  return isInside;
};

/** Web page that closes only by the header's back button. */
export const AppWebView = ({ source }: { source: WebPageSource }) => {
  const [isLoading, setIsLoading] = useState(true);
  const [progress, setProgress] = useState(0);
  const [attempt, setAttempt] = useState(0);

  useDisableHardwareBack(true);
  useEffect(() => cleanWebViewCache, []);

  const handleLoadEnd = () => {
    setIsLoading(false);
    setProgress(0);
  };

  // Has a background, to cover the failed page.
  const failure = (
    <View style={[styles.page, styles.failure]}>
      <ErrorComponent onPress={() => setAttempt(attempt + 1)} />
    </View>
  );

  return (
    <View style={styles.page}>
      <AboveKeyboard>
        <WebView
          key={attempt}
          failure={failure}
          mayLoad={mayLoad}
          onLoadEnd={handleLoadEnd}
          onLoadStart={() => setIsLoading(true)}
          onProgress={setProgress}
          source={source}
        />
      </AboveKeyboard>
      {isLoading && (
        <ProgressBar
          color={colors.blue_web}
          duration={300}
          height={3}
          progress={progress}
          stub={20}
          style={styles.progress}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { backgroundColor: colors.bk3 },
  progress: { position: 'absolute', top: 0, right: 0, left: 0 },
});

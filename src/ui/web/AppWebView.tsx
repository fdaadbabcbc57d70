import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clock } from '@/core/clock';
import { openUrl } from '@/core/links/openUrl';
import { openOnTop } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { AboveKeyboard } from '@/platform/input/aboveKeyboard';
import { type WebPageSource, WebView } from '@/platform/webView/WebView';
import { cleanWebViewCache } from '@/platform/webView/webViewCache';
import { ProgressBar } from '@/ui/flow/ProgressBar';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { usePreventDismiss } from '@/ui/modals/usePreventDismiss';
import { colors } from '@/ui/theme';
import { parseIntentLink } from './intentLink';
import { isAllowedInApp } from './isAllowedInApp';

/** A page whose process ends within this time has probably crashed, and would do so again. */
const CRASH_TIME = 10_000;

const openOutside = async (url: string, navigate: (url: string) => void) => {
  const intent = parseIntentLink(url);
  const isOpen = await openUrl(intent ? intent.address : url);
  if (!isOpen && intent?.alternative) navigate(intent.alternative);
};

const openDocument = (uri: string) => openOnTop(Screens.assetReader, { type: 'url', uri });

/** Web page that closes only by the header's back button. */
export const AppWebView = ({ source }: { source: WebPageSource }) => {
  const [isLoading, setIsLoading] = useState(true);
  const [progress, setProgress] = useState(0);
  const [attempt, setAttempt] = useState(0);
  const [hasCrashed, setHasCrashed] = useState(false);
  const startedAt = useRef(0);

  usePreventDismiss();
  useEffect(() => cleanWebViewCache, []);

  const handleLoadStart = () => {
    startedAt.current = clock.now();
    setIsLoading(true);
  };

  const handleLoadEnd = () => {
    setIsLoading(false);
    setProgress(0);
  };

  /** In a new view: Android can't use the old one again, and an iPhone would send the last form again. */
  const reload = () => {
    startedAt.current = clock.now();
    setHasCrashed(false);
    setAttempt(attempt + 1);
  };

  const handleProcessEnd = () => {
    handleLoadEnd();
    if (clock.now() - startedAt.current < CRASH_TIME) setHasCrashed(true);
    else reload();
  };

  // Has a background, to cover the failed page.
  const failure = (
    <View style={[styles.page, styles.failure]}>
      <ErrorComponent onPress={reload} />
    </View>
  );

  return (
    <View style={styles.page}>
      <AboveKeyboard>
        {hasCrashed ? (
          failure
        ) : (
          <WebView
            key={attempt}
            failure={failure}
            mayLoad={isAllowedInApp}
            onLoadEnd={handleLoadEnd}
            onLoadStart={handleLoadStart}
            onProcessEnd={handleProcessEnd}
            onProgress={setProgress}
            openDocument={openDocument}
            openOutside={openOutside}
            source={source}
          />
        )}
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

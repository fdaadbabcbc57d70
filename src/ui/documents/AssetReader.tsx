import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { RouteProps } from '@/core/navigation/routeParams';
import { ZoomableImage } from '@/platform/files/ZoomableImage';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { colors } from '@/ui/theme';
import { DownloadButton } from './DownloadButton';
import { type DocumentSource, getAddress } from './downloadManager';
import { PdfDocument } from './PdfDocument';
import { getSharedFileInfo } from './sharedFile';
import { useCloseButton } from './useCloseButton';
import { useDocumentSharing } from './useDocumentSharing';
import { getViewOrder } from './viewOrder';

/** Android has no timeout of its own for images. */
const IMAGE_TIMEOUT = 60_000;

/** Tries to show the document as an image and as a PDF. */
export const AssetReader = ({ route }: RouteProps<'AssetReader'>) => {
  const { type, uri, title, mimeType = 'image/png', onBackPress } = route.params;
  const [views, setViews] = useState(() => getViewOrder(route.params));
  const [isLoaded, setIsLoaded] = useState(false);
  const [mode, ...otherViews] = views;
  const isAwaitingPicture = mode === 'image' && !isLoaded;
  const tryNext = () => setViews(otherViews);
  const stopWaiting = useEffectEvent(tryNext);

  const source: DocumentSource = type === 'base64' ? { type, base64: uri } : { type: 'url', url: uri };
  const file = getSharedFileInfo(mode, title);
  const { isSharing, startSharing } = useDocumentSharing({ ...source, ...file });

  useCloseButton(onBackPress);

  useEffect(() => {
    if (!isAwaitingPicture) return;
    const timer = setTimeout(() => stopWaiting(), IMAGE_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isAwaitingPicture]);

  const retry = () => {
    setIsLoaded(false);
    setViews(getViewOrder(route.params));
  };

  if (!mode) {
    return (
      <View style={styles.screen}>
        <ErrorComponent onPress={retry} />
      </View>
    );
  }

  return (
    <View style={styles.screen}>
      {mode === 'image' ? (
        <View style={styles.image}>
          <ZoomableImage
            label={file.title}
            onError={tryNext}
            onLoad={() => setIsLoaded(true)}
            uri={getAddress(source, mimeType)}
          />
        </View>
      ) : (
        <PdfDocument
          onError={() => setViews([])}
          onLoad={() => setIsLoaded(true)}
          onReject={tryNext}
          uri={getAddress(source, 'application/pdf')}
        />
      )}
      {/* Only a loaded document shows whether to share it as an image or as a PDF. */}
      {isLoaded ? (
        <DownloadButton isBusy={isSharing} onPress={startSharing} />
      ) : (
        <ActivityIndicator color={colors.blue_web} size="large" style={styles.wait} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bk3 },
  image: { flex: 1, margin: 10, overflow: 'hidden' },
  wait: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

import { CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { onPreviewEvent } from './preview';
import { useScanningCamera } from './scanningCamera';

/** Only a browser that reads codes itself does so here: otherwise the camera's package would download code. */
const readsCodes = 'BarcodeDetector' in window;

/** The preview is shown a code by the event "scan" of its window, with the code as `detail`, camera or not. */
export const useCodeScanner = (onCode: (code: string) => void): ReturnType<typeof useScanningCamera> => {
  const scanner = useScanningCamera(readsCodes ? onCode : undefined);
  const [isMissing, setIsMissing] = useState(false);
  const show = useEffectEvent(onCode);

  useEffect(() => {
    CameraView.isAvailableAsync().then((isAvailable) => setIsMissing(!isAvailable));
    return onPreviewEvent<string>('scan', (code) => show(code));
  }, []);

  return isMissing ? { ...scanner, status: 'missing' } : scanner;
};

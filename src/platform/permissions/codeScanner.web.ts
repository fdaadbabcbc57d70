import { CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { onPreviewEvent } from '../preview';
import { useScanningCamera } from './scanningCamera';

/** Scans only if the browser itself can read codes: otherwise the camera package would download code. */
const readsCodes = 'BarcodeDetector' in window;

/** In the preview, the window event "scan" provides a code as `detail`, even without a camera. */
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

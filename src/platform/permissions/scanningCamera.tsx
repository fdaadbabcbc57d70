import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { onAppState } from '../lifecycle/appState';

type CameraStatus = 'asking' | 'missing' | 'refused' | 'ready';

/** Reads QR codes with the back camera. The permission may also be granted later, in the settings. */
export const useScanningCamera = (onCode?: (code: string) => void) => {
  const [permission, , refresh] = useCameraPermissions({ request: true });
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => onAppState((state) => state === 'active' && void refresh()), [refresh]);

  const permissionStatus: CameraStatus = permission?.granted ? 'ready' : 'refused';
  const status: CameraStatus = hasFailed ? 'missing' : permission ? permissionStatus : 'asking';

  return {
    status,
    camera: status === 'ready' && (
      <CameraView
        barcodeScannerSettings={{ barcodeTypes: ['datamatrix'] }}
        facing="back"
        onBarcodeScanned={onCode && (({ data }) => onCode(data))}
        onMountError={() => setHasFailed(true)}
        style={StyleSheet.absoluteFill}
      />
    ),
  };
};

import * as Application from 'expo-application';
import { brand } from 'expo-device';
import { PixelRatio, Platform } from 'react-native';

export interface Device {
  os: 'ios' | 'android';
  /** The API level on Android, the version text on iOS. */
  osVersion: string;
  /** Version of the app. */
  version: string;
  buildNumber: string;
  brand: string;
  fontScale: number;
  /** Always await it: iOS provides it asynchronously. */
  uniqueId: string | Promise<string>;
}

const os = Platform.OS === 'ios' ? 'ios' : 'android';

export const device: Device = {
  os,
  osVersion: String(Platform.Version),
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  brand: brand ?? '',
  get fontScale() {
    return PixelRatio.getFontScale();
  },
  get uniqueId() {
    return os === 'android'
      ? Application.getAndroidId()
      : Application.getIosIdForVendorAsync().then((id) => id ?? '');
  },
};

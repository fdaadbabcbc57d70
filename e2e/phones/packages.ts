import { stub } from './stub';

const subscribe = () => ({ remove: () => {} });

/** Packages that need more from a phone than `nativeModules.ts` mocks. */
const packages: Record<string, object> = {
  '@kingstinct/react-native-healthkit': {},
  '@react-native-async-storage/async-storage': { default: stub({ getItem: async () => null }) },
  '@react-native-community/netinfo': { default: { addEventListener: () => () => {} } },
  '@react-native-firebase/analytics': {},
  '@react-native-firebase/remote-config': { getAll: () => ({}), getRemoteConfig: () => ({}) },
  '@react-native-firebase/storage': {},
  'expo-application': { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '100' },
  'expo-camera': { CameraView: () => null, useCameraPermissions: () => [{ granted: true }] },
  'expo-clipboard': {},
  'expo-device': { brand: 'Google' },
  'expo-document-picker': {},
  'expo-file-system': {},
  'expo-font': {},
  'expo-image-picker': { UIImagePickerPreferredAssetRepresentationMode: {} },
  'expo-location': { getForegroundPermissionsAsync: async () => ({ granted: true }) },
  'expo-notifications': {
    IosAuthorizationStatus: { PROVISIONAL: 3 },
    addNotificationReceivedListener: subscribe,
    addNotificationResponseReceivedListener: subscribe,
    getDevicePushTokenAsync: async () => ({ data: 'token' }),
    getLastNotificationResponse: () => null,
    getPermissionsAsync: async () => ({ granted: false }),
    getPresentedNotificationsAsync: async () => [],
  },
  'expo-sharing': {},
};

for (const [name, members] of Object.entries(packages))
  jest.doMock(name, () => stub({ __esModule: true, ...members }));

// It would replace Jest's fake timers.
jest.doMock('react-native/setup-env', () => {});
jest.doMock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.doMock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated/mock'),
  useReducedMotion: () => true,
}));
jest.doMock('react-native-reanimated-carousel', () => jest.requireActual('./Carousel'));

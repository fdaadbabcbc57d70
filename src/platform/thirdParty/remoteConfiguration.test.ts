import { initializeApp } from '@react-native-firebase/app';
import { setReactNativeModule } from '@react-native-firebase/app/dist/module/internal/nativeModule';
import type * as Phone from './remoteConfiguration';

const { remoteConfiguration } = jest.requireActual<typeof Phone>('./remoteConfiguration.ts');

type Values = Record<string, { value: string; source: 'default' | 'remote' }>;

let stored: Values;

beforeAll(() => {
  // The native module of an Android phone without network.
  setReactNativeModule('NativeRNFBTurboConfig', {
    activate: async () => ({ result: false, constants: { values: stored } }),
    ensureInitialized: () => new Promise(() => {}),
  });
  return initializeApp({
    apiKey: 'key',
    appId: 'app',
    databaseURL: 'https://example.it',
    messagingSenderId: 'sender',
    projectId: 'project',
    storageBucket: 'bucket',
  });
});

const fetched: Values = { avvio_app: { value: 'disabled', source: 'remote' } };
const defaults: Values = { btn_medvola: { value: 'btn_medvola', source: 'default' } };

test.each([
  ['the last fetch', { ...fetched, ...defaults }, { avvio_app: 'disabled', btn_medvola: 'btn_medvola' }],
  ['no fetch, but the defaults of an earlier start', defaults, {}],
])('without network, a phone reads what it has stored: %s', async (_, values, expected) => {
  stored = values;
  expect(await remoteConfiguration.readAll()).toEqual(expected);
});

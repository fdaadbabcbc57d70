import type { Settings } from '@/platform/settings';

/** For local development only: builds for phones have their own keys. */
export const GATEWAY_KEY = 'local-development-gateway-key';
export const MAPS_KEY = 'local-development-maps-key';
export const EVENTS_TOKEN = 'SharedAccessSignature sr=localhost%2fwellness&sig=local&se=4102444800&skn=local';

/** Encrypts the demo files: a key of 256 bits, and an initialization vector of one block. */
export const demoCipher = {
  key: '00112233445566778899aabbccddeeff00112233445566778899aabbccddeeff',
  iv: '0f0e0d0c0b0a09080706050403020100',
};

export const localSettings = (origin: string): Settings => ({
  storagePassphrase: 'local-development-1',
  mapsUrl: origin,
  mapsKey: MAPS_KEY,
  eventsUrl: `${origin}/events/`,
  eventsToken: EVENTS_TOKEN,
  callCentreClient: { '1': '0001', '3': '0003' },
  reviewUsers: 'revisore.apple@example.it,revisore.google@example.it',
});

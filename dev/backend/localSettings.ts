import type { Settings } from '@/platform/settings';

/** For local development only: phone builds bring their own. */
export const GATEWAY_KEY = 'local-development-gateway-key';

export const localSettings = (origin: string): Settings => ({
  storagePassphrase: 'local-development-1',
  mapsUrl: origin,
  mapsKey: 'local-development-maps-key',
  reviewUsers: 'revisore.apple@example.it,revisore.google@example.it',
});

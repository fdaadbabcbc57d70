/*
 * Builds the single object that describes the simulated phone, its settings and its company to the
 * preview page. The options arrive as texts: this code fills in the missing ones, turns some into
 * numbers or booleans, and uses `company` and `os` as keys into the two tables below. Links are
 * built on the `origin` argument, so they follow the host and port that the caller passes.
 */
import type { HealthAccess, PreviewPermissions, PreviewDocument } from '@/platform/preview';
import type { Biometry } from '@/platform/secureStorage';
import { demoCipher, GATEWAY_KEY, localSettings } from '../localSettings';
import type { Company } from '../people';

/** Options of the browser preview, set by the page's query, as in `/?company=3&os=ios&tablet=true`. */
export interface PreviewOptions {
  company?: Company;
  os?: 'ios' | 'android';
  /**
   * This option and the next three have no default in the parameter list, so they end up in
   * `...device`, which is spread after the built-in values and wins over them.
   */
  osVersion?: string;
  brand?: string;
  version?: string;
  buildNumber?: string;
  fontScale?: string;
  /**
   * Only the exact text `true` turns this on, as with `notch`: `tablet=1` gives false.
   */
  tablet?: string;
  notch?: string;
  biometry?: Biometry;
  health?: HealthAccess;
  steps?: string;
  notifications?: PreviewPermissions['notifications'];
  /** `lost`: the permission is granted, but the phone can't find its position. */
  position?: PreviewPermissions['position'] | 'lost';
}

const MILAN = { lat: 45.4642, lng: 9.19 };

/**
 * The keys are the accepted values of `company`; a code without an entry here makes
 * `previewDocument` throw. `site` becomes a segment of the path in `web_site`.
 */
const companies = {
  '1': { company_enum: 'CVN', site: 'corvena' },
  '3': { company_enum: 'LSN', site: 'lusenta' },
};

/**
 * Defaults by system, spread before the query's own values: `os=ios&osVersion=17` gives version 17
 * and still the brand Apple.
 */
const phones = {
  android: { osVersion: '34', brand: 'Google' },
  ios: { osVersion: '18.1', brand: 'Apple' },
};

/**
 * Defaults replace only undefined options, so an empty `steps=` counts as 0 rather than 4000.
 * `lost` is split in two: the permission becomes `granted` and the place undefined, while any
 * other `position` is passed on as the permission and keeps the place in Milan.
 */
export const previewDocument = (
  {
    company = '1',
    os = 'android',
    fontScale = '1',
    tablet,
    notch,
    biometry,
    health = 'granted',
    steps = '4000',
    notifications = 'granted',
    position = 'granted',
    ...device
  }: PreviewOptions,
  origin: string,
): PreviewDocument => ({
  configuration: {
    company,
    company_enum: companies[company].company_enum,
    environment: 'te',
    base_url: `${origin}/backend/`,
    gw_api_key: GATEWAY_KEY,
    web_site: `${origin}/sites/${companies[company].site}/`,
    web_site_rovix: `${origin}/sites/roadside/`,
    web_site_medical: `${origin}/sites/medical/`,
    azure_hub: 'local-development-hub',
  },
  device: {
    os,
    version: '1.0.0',
    buildNumber: '100',
    uniqueId: 'preview-device',
    ...phones[os],
    ...device,
    fontScale: Number(fontScale),
  },
  shell: {
    isNotch: notch === 'true',
    isTablet: tablet === 'true',
    medalliaToken: 'local-development-feedback-token',
    medalliaFormId: '1',
  },
  biometry: { type: biometry },
  health: { access: health, steps: Number(steps) },
  permissions: {
    notifications,
    position: position === 'lost' ? 'granted' : position,
  },
  position: { place: position === 'lost' ? undefined : MILAN },
  settings: localSettings(origin),
  testFiles: {
    agentsCVN: 'demo/agents-cvn',
    agentsLSN: 'demo/agents-lsn',
    dataCVN: 'demo/data-cvn',
    dataLSN: 'demo/data-lsn',
    ...demoCipher,
  },
});

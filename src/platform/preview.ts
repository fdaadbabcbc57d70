import type { Device } from './device';
import type { PermissionStatus } from './permissions/permission';
import type { Biometry } from './secureStorage';
import type { Settings } from './settings';
import type { NativeConfiguration, Shell, TestFiles } from './shell';

/** `blocked`: an Android phone no longer asks the customer. */
export type HealthAccess = 'granted' | 'refused' | 'blocked' | 'missing';

/** `refused`: the customer hasn't been asked yet, and will refuse. */
type SimulatedPermission = PermissionStatus | 'refused';
export type PreviewPermissions = Record<'notifications' | 'position', SimulatedPermission>;

/** Configuration of the browser preview: the company, and the phone that it simulates. */
export interface PreviewDocument {
  configuration: NativeConfiguration;
  device: Device & { uniqueId: string };
  shell: Pick<Shell, 'isNotch' | 'isTablet' | 'medalliaToken' | 'medalliaFormId'>;
  /** Type of biometric check; undefined if the phone has none. */
  biometry: { type?: Biometry };
  /** Health data on the phone. */
  health: { access: HealthAccess; steps: number };
  permissions: PreviewPermissions;
  /** Position of the phone; undefined if it can't be found. */
  position: { place?: { lat: number; lng: number } };
  settings: Settings;
  testFiles: TestFiles;
}

export const preview = {
  configuration: {},
  device: {},
  shell: {},
  biometry: {},
  health: {},
  permissions: {},
  position: {},
  settings: {},
  testFiles: {},
} as PreviewDocument;

export const setPreview = (document: PreviewDocument) => {
  const parts = Object.keys(preview) as (keyof PreviewDocument)[];
  parts.forEach((part) => Object.assign(preview[part], document[part]));
};

/** Events of a phone are simulated in the preview by events of the window. */
export const onPreviewEvent = <Detail>(name: string, listener: (detail: Detail) => void) => {
  const handle = (event: Event) => listener((event as CustomEvent<Detail>).detail);
  window.addEventListener(name, handle);
  return () => window.removeEventListener(name, handle);
};

import type { Device } from './device';
import type { PermissionStatus } from './permission';
import type { Biometry } from './secureStorage';
import type { Settings } from './settings';
import type { NativeConfiguration, Shell, TestFiles } from './shell';

export type HealthAccess = 'granted' | 'refused' | 'missing';

/** `refused`: the customer hasn't been asked yet, and will refuse. */
type PosedPermission = PermissionStatus | 'refused';
export type PreviewPermissions = Record<'notifications' | 'position', PosedPermission>;

/** What the browser preview is told at start: the company it serves and the phone it poses as. */
export interface PreviewDocument {
  configuration: NativeConfiguration;
  device: Device & { uniqueId: string };
  shell: Pick<Shell, 'isNotch' | 'isTablet' | 'medalliaToken' | 'medalliaFormId'>;
  /** What the phone checks its owner by; nothing where it can't. */
  biometry: { type?: Biometry };
  /** What the phone has of its owner's movements. */
  health: { access: HealthAccess; steps: number };
  permissions: PreviewPermissions;
  /** Where the phone is; nothing where it can't find out. */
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

/** What only a phone is told reaches the preview as an event of its window. */
export const onPreviewEvent = <Detail>(name: string, listener: (detail: Detail) => void) => {
  const hear = (event: Event) => listener((event as CustomEvent<Detail>).detail);
  window.addEventListener(name, hear);
  return () => window.removeEventListener(name, hear);
};

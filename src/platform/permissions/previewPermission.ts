import { onPreviewEvent, type PreviewPermissions, preview } from '../preview';
import type { Permission, PermissionStatus } from './permission';

/** Status after the permission dialog, by status before it. */
const statusAfterRequest: Partial<Record<string, PermissionStatus>> = {
  denied: 'granted',
  refused: 'blocked',
};

/**
 * Set by the preview's address: `/?notifications=refused` means not asked yet, and refused when asked. The
 * window event "permissions" changes it later, like the phone's settings.
 */
export const createPreviewPermission = (name: keyof PreviewPermissions): Permission => {
  const { permissions } = preview;
  onPreviewEvent<Partial<PreviewPermissions>>('permissions', (changes) =>
    Object.assign(permissions, changes),
  );

  const check = async () => {
    const status = permissions[name];
    return status === 'refused' ? 'denied' : status;
  };
  return {
    check,
    request: () => {
      permissions[name] = statusAfterRequest[permissions[name]] ?? permissions[name];
      return check();
    },
  };
};

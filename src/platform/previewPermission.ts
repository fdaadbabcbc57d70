import type { Permission, PermissionStatus } from './permission';
import { onPreviewEvent, type PreviewPermissions, preview } from './preview';

/** What comes of the phone's question. */
const answers: Partial<Record<string, PermissionStatus>> = {
  denied: 'granted',
  refused: 'blocked',
};

/**
 * The page's address poses it, as in `/?notifications=refused`: not asked yet, and refused when asked. The event
 * "permissions" of the window changes it later, as the phone's settings do.
 */
export const createPreviewPermission = (name: keyof PreviewPermissions): Permission => {
  const { permissions } = preview;
  onPreviewEvent<Partial<PreviewPermissions>>('permissions', (changes) =>
    Object.assign(permissions, changes),
  );

  const check = async () => {
    const posed = permissions[name];
    return posed === 'refused' ? 'denied' : posed;
  };
  return {
    check,
    request: () => {
      permissions[name] = answers[permissions[name]] ?? permissions[name];
      return check();
    },
  };
};

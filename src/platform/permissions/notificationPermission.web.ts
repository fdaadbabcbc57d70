import { createPreviewPermission } from './previewPermission';

export const notificationPermission = createPreviewPermission('notifications');

import { posePermission } from './posedPermission';

export const notificationPermission = posePermission('notifications');

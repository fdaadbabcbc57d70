import type { Position } from './position';
import { posePermission } from './posedPermission';
import { preview } from './preview';

export type { Position };

export const positionPermission = posePermission('position');

export const findPosition = async (): Promise<Position> => {
  const { place } = preview.position;
  if (!place) throw new Error('The preview poses as a phone that has not found out where it is.');
  return place;
};

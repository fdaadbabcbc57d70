import type { Position } from './position';
import { createPreviewPermission } from './previewPermission';
import { preview } from '../preview';

export type { Position };

export const positionPermission = createPreviewPermission('position');

export const requestPagePosition = async () => {};

export const findPosition = async (): Promise<Position> => {
  const { place } = preview.position;
  if (!place) throw new Error('The preview poses as a phone that has not found out where it is.');
  return place;
};

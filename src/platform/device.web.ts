import type { Device } from './device';
import { preview } from './preview';

export const device: Device = preview.device;

import { preview } from './preview';
import type { Settings } from './settings';

export const settings: Settings = preview.settings;

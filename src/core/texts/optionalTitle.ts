import { localeManager } from './localeManager';
import type { TextKey } from './textKey';

export const optionalTitle = (title: TextKey) =>
  `${localeManager(title)} (${localeManager('insurances.optional')})`;

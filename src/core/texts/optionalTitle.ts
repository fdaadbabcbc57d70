import { localeManager } from './localeManager';
import type { TextKey } from './textKey';

/** Marks what may stay unanswered. */
export const optionalTitle = (title: TextKey) =>
  `${localeManager(title)} (${localeManager('insurances.optional')})`;

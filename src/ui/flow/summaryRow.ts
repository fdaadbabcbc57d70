import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';

/** A line of a recap. One without a value is a heading. */
export interface SummaryRow {
  title: string;
  description?: string;
}

export const summaryRow = (title: TextKey, description?: string): SummaryRow => ({
  title: localeManager(title),
  description,
});

import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';

/** A line of a recap. */
export interface SummaryRow {
  title: string;
  description?: string | null;
}

/** What recaps one page of a flow. The flow's feature builds it. */
export interface Summary {
  title: string;
  /** A first one without a value is a heading. */
  rows: SummaryRow[];
}

export const summaryRow = (title: TextKey, description?: string | null): SummaryRow => ({
  title: localeManager(title),
  description,
});

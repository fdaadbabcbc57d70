import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';

export interface SummaryRow {
  title: string;
  description?: string | null;
}

/** Summary of one page of a flow, built by the flow's feature. */
export interface Summary {
  title: string;
  /** The first row is a heading if it has no value. */
  rows: SummaryRow[];
}

export const summaryRow = (title: TextKey, description?: string | null): SummaryRow => ({
  title: localeManager(title),
  description,
});

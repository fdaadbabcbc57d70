/** A line of a recap. One without a value is a heading. */
export interface SummaryRow {
  title: string;
  description?: string;
}

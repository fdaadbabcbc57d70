/*
 * Builds the text that a screen reader speaks for a chart point: its label, then each line's name
 * with its value and unit.
 */
import { formatNumber } from '@/core/formatters/amounts';
import { localeManager } from '@/core/texts/localeManager';
import type { ChartPoint } from '@/policies/model/charts/chartPoint';

/** Accessibility label of a point. */
export const describePoint = ({ label, values }: ChartPoint, keys: readonly string[], unit: string) => {
  const nothing = localeManager('accessibility.no_value');
  if (label === '-') return nothing;
  const parts = keys.map((key, series) => {
    // Values and keys are matched by position. Zero is spoken as a number.
    const value = values[series];
    return `${key} ${value === undefined ? nothing : `${formatNumber(value)} ${unit}`}`;
  });
  return [label, ...parts].join(' ');
};

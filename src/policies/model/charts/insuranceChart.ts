import type { ChartCell, ChartPoint } from './chartPoint';

/** The quotations of a product's funds, or the yields of its separate management. */
export interface InsuranceChartModel {
  scaleValue: '€' | '%';
  chartKeys: string[];
  numberOfEmpty: number;
  chartValues: ChartPoint[];
  data: ChartCell[];
  years: number[];
}

import type { ChartCell, ChartPoint } from './chartPoint';

/** What a policy has been worth, in one or more lines. */
export interface LusentaChartModel {
  chartKeys: string[];
  numberOfEmpty: number;
  /** All lines together, then each by itself; in euros, then in percent. */
  chartValues: ChartPoint[];
  data: ChartCell[];
  percentageValues: ChartPoint[];
  percentageData: ChartCell[];
  linesChartValues: ChartPoint[][];
  linesData: ChartCell[][];
  linesPercentageValues: ChartPoint[][];
  linesPercentageData: ChartCell[][];
  years: number[];
}

/** Chosen on the chart's screen. */
export interface ChartFilters {
  year?: number;
  line?: string;
  percentage?: boolean;
}

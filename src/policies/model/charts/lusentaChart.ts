import { framePoints, getData, numberOfEmpty } from './chartCells';
import type { ChartCell, ChartPoint } from './chartPoint';
import { readLines, type Line, type LinePoint } from './lines';

export interface CounterValueRecord {
  /** "Fondo=[['01-Jan-2026',120.50,2.10],['01-Feb-2026',121,2.52]];msg=…" */
  Detail: string;
}

/** Value of a policy over time, in one or more lines. */
export interface LusentaChartModel {
  chartKeys: string[];
  numberOfEmpty: number;
  /** `lines…` has each line separately, the others have all lines together. */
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

/** Filters chosen on the chart's screen. */
export interface ChartFilters {
  year?: number;
  line?: string;
  percentage?: boolean;
}

/** Starts the scale 1% below the lowest value. */
const getLow = (values: number[]) => {
  const lowest = Math.min(...values);
  return lowest - Math.abs(lowest) * 0.01;
};

const createCells = (series: ChartPoint[]) => getData(series, getLow);

/** Assumes that all lines have the same dates as the first. */
const getSeries = (lines: Line[], kind: keyof LinePoint['values']) =>
  framePoints(
    lines[0].points.map(({ label, year }, index) => ({
      label,
      label2: label,
      values: lines.map(({ points }) => points[index].values[kind]),
      year,
    })),
  );

const readChart = (detail: string): LusentaChartModel => {
  const lines = readLines(detail);
  const chartValues = getSeries(lines, 'absolute');
  const percentageValues = getSeries(lines, 'percentage');
  const linesChartValues = lines.map((line) => getSeries([line], 'absolute'));
  const linesPercentageValues = lines.map((line) => getSeries([line], 'percentage'));
  return {
    chartKeys: lines.map(({ name }) => name),
    numberOfEmpty,
    chartValues,
    data: createCells(chartValues),
    percentageValues,
    percentageData: createCells(percentageValues),
    linesChartValues,
    linesData: linesChartValues.map(createCells),
    linesPercentageValues,
    linesPercentageData: linesPercentageValues.map(createCells),
    years: [...new Set(lines.flatMap(({ points }) => points.map(({ year }) => year)))],
  };
};

export class LusentaChartModel {
  constructor({ Detail }: CounterValueRecord) {
    Object.assign(this, readChart(Detail));
  }
}

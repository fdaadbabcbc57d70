/*
 * Holds the options of the chart filters and turns a chart model and the chosen filters into the
 * lines to draw, with their values and unit.
 */
import type { ChartFilters, LusentaChartModel } from '@/policies/model/charts/lusentaChart';

export const ALL_LINES = 'Tutte';

export const displayModes = [
  { label: 'Controvalore', value: 'controvalore' },
  { label: 'Rendimento fondo(%)/Valore indice', value: 'rendimento' },
];

/** Selects the lines to show, in euros or in percent. */
export const pickSeries = (
  { chartKeys, ...chart }: LusentaChartModel,
  { line = ALL_LINES, percentage = false }: ChartFilters = {},
) => {
  const scaleValue = percentage ? '%' : '€';
  if (line === ALL_LINES) {
    return { keys: chartKeys, data: percentage ? chart.percentageData : chart.data, scaleValue };
  }
  const lines = percentage ? chart.linesPercentageData : chart.linesData;
  // The values are found by the position of the line in `chartKeys`, so both must have the same
  // order. An unknown line gives no data.
  return { keys: [line], data: lines[chartKeys.indexOf(line)] ?? [], scaleValue };
};

import { framePoints, getData, numberOfEmpty } from './chartCells';
import type { ChartCell, ChartPoint } from './chartPoint';
import { readFunds, readSeparateManagement, withRows, type BlockRecord } from './quotations';

export interface QuotationsRecord {
  QuotazioniFondoComune?: BlockRecord[];
  QuotazioniGestioneSeparata?: BlockRecord[];
}

/** Quotations of a product's funds, or yields of its separate management. */
export interface InsuranceChartModel {
  scaleValue: '€' | '%';
  chartKeys: string[];
  numberOfEmpty: number;
  chartValues: ChartPoint[];
  data: ChartCell[];
  years: number[];
}

const getLowest = (values: number[]) => Math.min(...values);

/** Ignores 0, which means that the text was empty. */
const getLowestPrice = (values: number[]) => getLowest(values.filter((value) => value > 0));

/** The backend lists future months without a value. */
const isPast = ({ values: [value] }: ChartPoint) => value !== undefined;

const readChart = (record: QuotationsRecord): InsuranceChartModel => {
  const funds = withRows(record.QuotazioniFondoComune);
  const isFund = funds.length > 0;
  const { points, ...quotations } = isFund
    ? readFunds(funds)
    : readSeparateManagement(withRows(record.QuotazioniGestioneSeparata));
  const chartValues = framePoints(points.filter(isPast));
  return {
    ...quotations,
    scaleValue: isFund ? '€' : '%',
    numberOfEmpty,
    chartValues,
    data: getData(chartValues, isFund ? getLowestPrice : getLowest),
  };
};

export class InsuranceChartModel {
  constructor(record: QuotationsRecord) {
    Object.assign(this, readChart(record));
  }
}

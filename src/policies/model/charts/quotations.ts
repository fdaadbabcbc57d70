import { toDecimalPoint } from '@/core/formatters/readAmounts';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { type ChartPoint, readPrice, readValue } from './chartPoint';
import { getShortMonth } from './months';

interface Row {
  LabelRiga: string;
  LabelRiga2: string;
  /** A value for each column, such as "10,482", or "n.d." if there is none. */
  Valori: string[];
}

type RowRecord = Partial<Row>;

/** Values of one year of a fund, or of several years of a separate management. */
export interface BlockRecord {
  Grafico?: { TitoloGrafico?: string; LabelAsseX?: string };
  ValoriGriglia?: { Righe?: RowRecord[] };
  ValoriColonne?: { AltreColonne?: { Colonne?: { Testo?: string }[] } };
}

interface Quotations {
  chartKeys: string[];
  points: ChartPoint[];
  years: number[];
}

const columnsOf = ({ ValoriColonne }: BlockRecord) =>
  (ValoriColonne?.AltreColonne?.Colonne ?? []).map(({ Testo }) => capitalizeFirstLetter(Testo));

/** Skips rows with fewer values than columns: there is no way to know which are missing. */
const rowsOf = (block: BlockRecord) => {
  const columns = Math.max(columnsOf(block).length, 1);
  return (block.ValoriGriglia?.Righe ?? []).flatMap(
    ({ LabelRiga = '', LabelRiga2 = '', Valori = [] }): Row[] =>
      Valori.length < columns ? [] : [{ LabelRiga, LabelRiga2, Valori }],
  );
};

export const withRows = (blocks: BlockRecord[] = []) => blocks.filter((block) => rowsOf(block).length > 0);

/** Reads the year from a title that contains "(Anno 2026)". */
const readYear = ({ Grafico }: BlockRecord) =>
  Number(/\(Anno (.+)\)/.exec(Grafico?.TitoloGrafico ?? '')?.[1]);

/** Turns "Settimana 05/01" into the day with the month below. */
const getWeekLabel = ({ LabelRiga }: Row) => {
  const [day, month] = LabelRiga.slice(-5).split('/');
  return `${day}\n${getShortMonth(Number(month) - 1)}`;
};

const getMonthLabel = ({ LabelRiga2 }: Row, year: number) => `${LabelRiga2.slice(0, 3)} ${year}`;

export const readFunds = (blocks: BlockRecord[]): Quotations => {
  const isWeekly = blocks.at(-1)!.Grafico?.LabelAsseX?.toLowerCase() === 'settimana';
  const earliestFirst = [...blocks].reverse();
  return {
    chartKeys: columnsOf(blocks[0]),
    points: earliestFirst.flatMap((block) => {
      const year = readYear(block);
      return rowsOf(block).map((row) => ({
        label: isWeekly ? getWeekLabel(row) : getMonthLabel(row, year),
        label2: row.LabelRiga2,
        values: row.Valori.map((text) => readPrice(toDecimalPoint(text))),
        year,
      }));
    }),
    years: earliestFirst.map(readYear),
  };
};

const yearOf = ({ LabelRiga }: Row) => Number(LabelRiga);

/** Creates a point for each rate of a year. */
const readRates = (row: Row, columns: string[]): ChartPoint[] =>
  row.Valori.map((value, column) => ({
    label: `${columns[column]} ${row.LabelRiga}`,
    label2: row.LabelRiga2,
    values: [readValue(toDecimalPoint(value))],
    year: yearOf(row),
  }));

const readYield = (row: Row): ChartPoint => ({
  label: row.LabelRiga,
  label2: row.LabelRiga2,
  values: row.Valori.map((text) => readValue(toDecimalPoint(text))),
  year: yearOf(row),
});

export const readSeparateManagement = (blocks: BlockRecord[]): Quotations => {
  const latestFirst = blocks.flatMap(rowsOf);
  const earliestFirst = blocks.flatMap((block) => [...rowsOf(block)].reverse());
  const hasMoreValues = latestFirst[0].Valori.length > 1;
  if (!hasMoreValues)
    return {
      chartKeys: columnsOf(blocks[0]),
      points: earliestFirst.map(readYield),
      years: earliestFirst.map(yearOf),
    };

  const columns = columnsOf(blocks.at(-1)!);
  return {
    chartKeys: ['Tasso'],
    points: earliestFirst.flatMap((row) => readRates(row, columns)),
    years: latestFirst.map(yearOf),
  };
};

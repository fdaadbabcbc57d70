import { render, screen } from '@testing-library/react';
import { colors } from '@/ui/theme';
import { InsuranceChartLegend } from './InsuranceChartLegend';

const six = ['A', 'B', 'C', 'D', 'E', 'Linea prudente'];

test.each([
  ['the policy’s own funds', six, ['LINEA PRUDENTE', 'LINEA MISTA'], ['Linea prudente']],
  ["no funds until the policy's own ones are loaded", six, [], []],
  ['single funds', ['A'], [], ['A']],
])('in the legend of a chart, %s are highlighted', (_, keys, lines, own) => {
  const lineColors = [colors.chart1, colors.chart2, colors.chart3, colors.chart4, colors.chart5];
  render(<InsuranceChartLegend colors={lineColors} keys={keys} lines={lines} scaleValue="€" values={[0]} />);
  const black = keys.filter((key) => getComputedStyle(screen.getByText(key)).color === 'rgb(0, 0, 0)');
  expect(black).toEqual(own);
  expect(screen.getByText('0 €')).toBeTruthy();
  expect(screen.queryAllByLabelText('nessun valore')).toHaveLength(keys.length - 1);
});

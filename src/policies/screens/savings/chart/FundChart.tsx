import { useState } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceChartModel } from '@/policies/model/charts/insuranceChart';
import { ChartToolbar } from './ChartToolbar';
import { InsuranceLineChart } from './InsuranceLineChart';
import { YearPicker } from './YearPicker';

/** Chart of the quotations of the open policy's product. */
export const FundChart = ({ chart }: { chart?: InsuranceChartModel }) => {
  const { t } = useLocalization();
  const [year, setYear] = useState(0);

  return (
    <>
      <ChartToolbar>
        <YearPicker data={chart?.years ?? []} onChange={setYear} title={t('common.year')} value={year} />
      </ChartToolbar>
      {chart && (
        <InsuranceLineChart
          data={chart.data}
          keys={chart.chartKeys}
          numberOfEmpty={chart.numberOfEmpty}
          onChange={setYear}
          scaleValue={chart.scaleValue}
          selectedYear={year}
        />
      )}
    </>
  );
};

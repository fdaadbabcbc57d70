import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { setInsuranceDetailLusentaChartFiltersAction } from '@/policies/model/actions/charts';
import type { LusentaChartModel } from '@/policies/model/charts/lusentaChart';
import { getDetailLusentaChartFilters } from '@/policies/model/selectors/slice';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { ChartToolbar } from './ChartToolbar';
import { ALL_LINES, pickSeries } from './chartFilters';
import { FilterButton } from './FilterButton';
import { FilterPanel } from './FilterPanel';
import { InsuranceLineChart } from './InsuranceLineChart';

/** Chart of the open policy's value, with the filters that were applied last. */
export const CounterValueChart = ({ chart }: { chart: LusentaChartModel }) => {
  const dispatch = useAppDispatch();
  const applied = useAppSelector(getDetailLusentaChartFilters);
  const [chosen, setChosen] = useState({ line: ALL_LINES, percentage: false, ...applied, year: 0 });
  const [isFiltering, setIsFiltering] = useState(false);
  const { data, ...series } = pickSeries(chart, applied);

  const change = (choice: Partial<typeof chosen>) => setChosen((others) => ({ ...others, ...choice }));
  const close = () => setIsFiltering(false);
  useBackHandler(isFiltering ? close : undefined);

  const apply = () => {
    dispatch(setInsuranceDetailLusentaChartFiltersAction(chosen));
    close();
  };

  return (
    <TouchGuard step={isFiltering}>
      <View aria-hidden={isFiltering} style={styles.page}>
        <ChartToolbar>
          <FilterButton onPress={() => setIsFiltering(true)} />
        </ChartToolbar>
        {data.length > 0 && (
          <InsuranceLineChart
            {...series}
            data={data}
            numberOfEmpty={chart.numberOfEmpty}
            onChange={(year) => change({ year })}
            selectedYear={chosen.year}
          />
        )}
      </View>
      {isFiltering && (
        <FilterPanel chart={chart} chosen={chosen} onApply={apply} onChange={change} onClose={close} />
      )}
    </TouchGuard>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });

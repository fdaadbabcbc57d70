import { ScrollView, StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import type { ChartFilters, LusentaChartModel } from '@/policies/model/charts/lusentaChart';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Gradient } from '@/ui/layout/Gradient';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { colors, getView } from '@/ui/theme';
import { ALL_LINES, displayModes } from './chartFilters';
import { column } from './column.styles';
import { FilterButton } from './FilterButton';
import { YearPicker } from './YearPicker';

interface Props {
  chart: LusentaChartModel;
  chosen: Required<ChartFilters>;
  onChange: (choice: ChartFilters) => void;
  onApply: () => void;
  onClose: () => void;
}

/** Filters of the chart: year, line and unit. */
export const FilterPanel = ({ chart, chosen, onChange, onApply, onClose }: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <Gradient colors={colors.BLUE_GRADIENT} style={StyleSheet.absoluteFill}>
      <ScrollView contentContainerStyle={styles.panel}>
        <View style={[column, styles.filters]}>
          <FilterButton isOpen onPress={onClose} />
          <YearPicker
            data={chart.years}
            onChange={(year) => onChange({ year })}
            title={t('common.year')}
            value={chosen.year}
          />
          <CustomPicker
            data={displayModes}
            id="value_picker"
            numberOfLines={3}
            onChange={(_, mode) => onChange({ percentage: mode !== displayModes[0].value })}
            title={t('insurances.display_mode')}
            value={displayModes[Number(chosen.percentage)].value}
          />
          <CustomPicker
            data={[ALL_LINES, ...chart.chartKeys].map((line) => ({ label: line, value: line }))}
            id="found_picker"
            numberOfLines={3}
            onChange={(_, line) => onChange({ line })}
            title={t('insurances.index_found_insurance')}
            value={chosen.line}
          />
        </View>
        <CustomButton onPress={onApply} title={t('insurances.apply_filters')} touchAreaStyle={column} />
      </ScrollView>
    </Gradient>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingBottom, spacingBig, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    panel: {
      flexGrow: 1,
      justifyContent: 'space-between',
      rowGap: spacingBig,
      paddingHorizontal: paddingCorner,
      paddingTop: spacingNormal,
      paddingBottom: paddingBottom + spacingNormal,
    },
    filters: { rowGap: spacingNormal },
  });
});

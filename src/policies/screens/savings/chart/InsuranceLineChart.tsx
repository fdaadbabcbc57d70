import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import type { ChartCell } from '@/policies/model/charts/chartPoint';
import { getDetailFundsSlice } from '@/policies/model/selectors/slice';
import { usePolicySelector } from '@/policies/model/selectors/usePolicySelector';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { CELL_HEIGHT, CELL_WIDTH, LABEL_HEIGHT } from './geometry';
import { InsuranceChartCell } from './InsuranceChartCell';
import { InsuranceChartLegend } from './InsuranceChartLegend';
import { useCursor } from './useCursor';

interface Props {
  data: readonly ChartCell[];
  /** Number of empty cells before the first point. */
  numberOfEmpty: number;
  keys: readonly string[];
  scaleValue: string;
  selectedYear: number;
  onChange: (year: number) => void;
}

/** Chart that scrolls below a fixed cursor. The legend shows the values at the cursor. */
export const InsuranceLineChart = ({ keys, scaleValue, ...chart }: Props) => {
  const { data, numberOfEmpty } = chart;
  const { data: funds } = usePolicySelector(getDetailFundsSlice);
  const lines = (funds?.Fondi ?? []).flatMap(({ DescrizioneFondo }) => DescrizioneFondo || []);
  const { width } = useFluidLayout().dimensions;
  const { list, currentIndex, stops } = useCursor({ ...chart, width });
  const current = data[currentIndex]?.currentElement;
  const points = data.slice(numberOfEmpty);
  const series = { keys, scaleValue };

  /** Space before the first point, so that it can be scrolled under the cursor at any window width. */
  const leadingSpace = width - 2 * CELL_WIDTH;

  return (
    <ScrollView>
      <InsuranceChartLegend {...series} colors={data[0].colors} lines={lines} values={current?.values} />
      <View style={styles.chart}>
        <FlatList
          {...stops}
          ListHeaderComponent={
            <View style={[styles.leadingSpace, { width: leadingSpace }]}>
              {Array.from({ length: Math.ceil(leadingSpace / CELL_WIDTH) }, (_, index) => (
                <InsuranceChartCell {...series} element={data[0]} key={index} />
              ))}
            </View>
          }
          data={points}
          getItemLayout={(_, index) => ({
            index,
            length: CELL_WIDTH,
            offset: leadingSpace + index * CELL_WIDTH,
          })}
          horizontal
          initialNumToRender={20}
          initialScrollIndex={points.length - 1}
          keyExtractor={({ id }) => id}
          maxToRenderPerBatch={10}
          ref={list}
          renderItem={({ item }) => (
            <InsuranceChartCell {...series} element={item} isCurrent={item.itemIndex === currentIndex} />
          )}
          showsHorizontalScrollIndicator={false}
          windowSize={15}
        />
        <View pointerEvents="none" style={styles.cursor}>
          <View style={styles.label}>
            <Text allowFontScaling={false} style={styles.text}>
              {current?.label}
            </Text>
          </View>
        </View>
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  chart: { marginTop: 15 },
  leadingSpace: { flexDirection: 'row', justifyContent: 'flex-end', overflow: 'hidden' },
  cursor: {
    position: 'absolute',
    right: CELL_WIDTH,
    width: CELL_WIDTH,
    height: CELL_HEIGHT,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.blue_web,
  },
  label: { height: LABEL_HEIGHT, justifyContent: 'center', backgroundColor: colors.blue_web },
  text: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.defaultSize, textAlign: 'center' },
});

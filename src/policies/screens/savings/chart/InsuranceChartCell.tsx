import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Polyline } from 'react-native-svg';
import type { ChartCell } from '@/policies/model/charts/chartPoint';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { describePoint } from './describePoint';
import { CELL_HEIGHT, CELL_WIDTH, getLine, grid, LABEL_HEIGHT, MIDDLE, PLOT_HEIGHT } from './geometry';

interface Props {
  element: ChartCell;
  /** True if the cell is under the cursor. */
  isCurrent?: boolean;
  keys: readonly string[];
  scaleValue: string;
}

/** A point of the chart, with the segment of each line that crosses it. */
export const InsuranceChartCell = ({ element, isCurrent = false, keys, scaleValue }: Props) => {
  const { currentElement: point } = element;

  return (
    <View style={styles.cell}>
      <Svg height={PLOT_HEIGHT} width={CELL_WIDTH}>
        <Path d={grid} stroke={colors.grayBorder} />
        {keys.map((_, series) => {
          const line = getLine(element, series);
          // There may be more lines than colours.
          const color = element.colors[series] ?? 'none';
          return (
            line && [
              <Polyline
                fill="none"
                key={`${series} line`}
                points={line.points}
                stroke={color}
                strokeWidth={2}
              />,
              <Circle
                cx={MIDDLE}
                cy={line.y}
                fill={color}
                key={`${series} dot`}
                r={isCurrent ? 6 : 4}
                stroke={colors.white}
                strokeWidth={1.5}
              />,
            ]
          );
        })}
      </Svg>
      <View style={styles.label}>
        <Text
          accessibilityLabel={describePoint(point, keys, scaleValue)}
          allowFontScaling={false}
          style={styles.text}
        >
          {point.label}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { width: CELL_WIDTH, height: CELL_HEIGHT, justifyContent: 'flex-end' },
  label: { height: LABEL_HEIGHT, justifyContent: 'center', overflow: 'hidden', paddingHorizontal: 2 },
  text: { color: colors.bk4, fontFamily: fonts.regular, fontSize: fonts.defaultSize, textAlign: 'center' },
});

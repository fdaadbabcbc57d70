import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/formatters/amounts';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { localeManager } from '@/core/texts/localeManager';
import type { ChartValue } from '@/policies/model/charts/chartPoint';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { MaxFontScaleContext, Text } from '@/ui/text/Text';
import { colors as theme, fonts, getView } from '@/ui/theme';
import { column } from './column.styles';

interface Props {
  keys: readonly string[];
  /** Names of the policy's own funds. */
  lines: readonly string[];
  colors: readonly string[];
  /** Values at the point under the cursor. */
  values?: readonly ChartValue[];
  scaleValue: string;
}

const withoutMarkup = (key: string) => key.replace(/<\/?[^>]+(>|$)/g, ' ');

/** True for the policy's own funds, which are highlighted. If they are unknown, only a single line is. */
const isOwn = (key: string, keys: readonly string[], lines: readonly string[]) =>
  lines.length > 0 ? lines.some((line) => key.toUpperCase().includes(line.toUpperCase())) : keys.length === 1;

export const InsuranceChartLegend = ({ keys, lines, colors, values = [], scaleValue }: Props) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <MaxFontScaleContext value={maxTitleFontScale}>
      <View style={styles.place}>
        <View style={[column, styles.box]}>
          {keys.map((key, series) => {
            const value = values[series];
            const text = value === undefined ? undefined : `${formatNumber(value)} ${scaleValue}`;
            return (
              <View key={series} style={styles.row}>
                <View style={[styles.dot, { backgroundColor: colors[series] }]} />
                <Text style={[styles.name, isOwn(key, keys, lines) && styles.own]}>{withoutMarkup(key)}</Text>
                <Text
                  accessibilityLabel={text ?? localeManager('accessibility.no_value')}
                  style={styles.value}
                >
                  {text ?? `- ${scaleValue}`}
                </Text>
              </View>
            );
          })}
        </View>
      </View>
    </MaxFontScaleContext>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    place: { paddingVertical: spacingNormal, paddingHorizontal: paddingCorner },
    box: {
      rowGap: spacingSmall,
      padding: spacingNormal,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: theme.blue_web,
    },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacingSmall },
    dot: { width: 8, height: 8, borderRadius: 4 },
    name: { flex: 1, color: theme.bk4, fontFamily: fonts.regular, fontSize: fonts.h6Size },
    own: { color: theme.black },
    value: { color: theme.black, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  });
});

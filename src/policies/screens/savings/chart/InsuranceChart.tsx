import { StyleSheet, View } from 'react-native';
import { getDetailChart } from '@/policies/model/selectors/slice';
import { usePolicySelector } from '@/policies/model/selectors/usePolicySelector';
import { colors } from '@/ui/theme';
import { CounterValueChart } from './CounterValueChart';
import { FundChart } from './FundChart';

/** Chart of the open policy's own value, or of the quotations of its product. */
export const InsuranceChart = () => {
  const { data: chart } = usePolicySelector(getDetailChart);

  return (
    <View style={styles.screen}>
      {chart && 'linesData' in chart ? <CounterValueChart chart={chart} /> : <FundChart chart={chart} />}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });

import { StyleSheet, View } from 'react-native';
import { getDetailChart } from '@/policies/model/selectors/slice';
import { usePolicySelector } from '@/policies/model/selectors/usePolicySelector';
import { colors } from '@/ui/theme';
import { CounterValueChart } from './CounterValueChart';
import { FundChart } from './FundChart';

/** How the open policy has done: its own worth, or what its product is quoted at. */
export const InsuranceChart = () => {
  const { data: chart } = usePolicySelector(getDetailChart);

  return (
    <View style={styles.screen}>
      {chart && 'linesData' in chart ? <CounterValueChart chart={chart} /> : <FundChart chart={chart} />}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Shimmer } from '@/ui/loading/Shimmer';

export const HeaderTitleLoader = ({ iconStyle }: { iconStyle?: StyleProp<ViewStyle> }) => (
  <View style={styles.row}>
    <Shimmer style={[styles.icon, iconStyle]} />
    <Shimmer style={styles.title} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8, width: '80%', overflow: 'hidden' },
  icon: { width: 50, height: 50, borderRadius: 25 },
  title: { flex: 1, height: 40, borderRadius: 4 },
});

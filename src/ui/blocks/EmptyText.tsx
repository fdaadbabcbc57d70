import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Text of an empty list or section; `EmptyView` fills a whole screen. */
export const EmptyText = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;

const styles = StyleSheet.create({
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});

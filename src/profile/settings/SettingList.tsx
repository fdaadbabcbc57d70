import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, getView } from '@/ui/theme';

interface Props {
  /** Draws a line between the rows. */
  isDivided?: boolean;
}

/** Group of related settings. */
export const SettingList = ({ isDivided = true, children }: PropsWithChildren<Props>) => (
  <View style={styles.list}>
    {Children.toArray(children).map((row, index) => (
      <View key={index}>
        {isDivided && index > 0 && <View style={styles.line} />}
        {row}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { borderRadius: 8, backgroundColor: colors.white },
  line: { height: 1, marginHorizontal: getView().spacingNormal, backgroundColor: colors.bk2 },
});

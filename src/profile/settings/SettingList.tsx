import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, getView } from '@/ui/theme';

/** Rows of settings that belong together, with a line between one and the next. */
export const SettingList = ({ children }: PropsWithChildren) => (
  <View style={styles.list}>
    {Children.toArray(children).map((row, index) => (
      <View key={index}>
        {index > 0 && <View style={styles.line} />}
        {row}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { overflow: 'hidden', borderRadius: 8, backgroundColor: colors.white },
  line: { height: 1, marginHorizontal: getView().spacingNormal, backgroundColor: colors.bk2 },
});

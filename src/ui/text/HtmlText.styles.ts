import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, fonts } from '@/ui/theme';

export const styles = StyleSheet.create({
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  line: { backgroundColor: colors.bk2, height: 1, marginVertical: 8 },
  item: { flexDirection: 'row' },
  mark: { minWidth: 20 },
  itemText: { flex: 1 },
  row: { flexDirection: 'row', columnGap: 8, paddingVertical: 4 },
  cell: { flex: 1 },
  heading: { marginTop: 16, marginBottom: 8 },
  list: { marginVertical: 8 },
});

/** Spacing around block elements. */
export const tagSpacing: Partial<Record<string, ViewStyle>> = {
  h1: styles.heading,
  h2: styles.heading,
  h3: styles.heading,
  h4: styles.heading,
  h5: styles.heading,
  h6: styles.heading,
  ul: styles.list,
  ol: styles.list,
  dl: styles.list,
};

const bold: TextStyle = { fontFamily: fonts.bold };
const heading = (fontSize: number): TextStyle => ({ ...bold, fontSize });

export const tagStyles: Partial<Record<string, TextStyle>> = {
  b: bold,
  strong: bold,
  th: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  /** Keeps the colour of the surrounding text: the background may be blue. */
  a: { textDecorationLine: 'underline' },
  h1: heading(fonts.h3Size),
  h2: heading(fonts.h3_5Size),
  h3: heading(fonts.h4Size),
  h4: heading(fonts.h5Size),
  h5: heading(fonts.h6Size),
  h6: heading(fonts.defaultSize),
};

import { StyleSheet } from 'react-native';

/** What is read and filled in doesn't grow with a tablet; the chart does. */
export const { column } = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 600 },
});

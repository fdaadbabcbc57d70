import { StyleSheet } from 'react-native';

/** Fields don't grow with a tablet. */
export const { column } = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 600 },
});

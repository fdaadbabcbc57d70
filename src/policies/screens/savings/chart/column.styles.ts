import { StyleSheet } from 'react-native';

/** Limits the width of texts and inputs on tablets. The chart takes the full width. */
export const { column } = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 600 },
});

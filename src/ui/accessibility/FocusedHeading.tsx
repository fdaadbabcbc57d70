import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTitleFocus } from './useTitleFocus';

/** Heading that screen readers move to. They move to the view, since VoiceOver can't move to a text. */
export const FocusedHeading = ({ children }: PropsWithChildren) => (
  <View {...useTitleFocus()} accessibilityRole="header" style={styles.box}>
    {children}
  </View>
);

const styles = StyleSheet.create({ box: { flexShrink: 1 } });

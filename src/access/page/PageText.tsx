import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

export const PageText = ({ children }: PropsWithChildren) => <Text style={styles.text}>{children}</Text>;

/** Introduction of a short form. */
export const LeadText = ({ children }: PropsWithChildren) => (
  <Text style={[styles.text, styles.lead]}>{children}</Text>
);

export const ErrorText = ({ children }: PropsWithChildren) => (
  <Text accessibilityLiveRegion="polite" style={[styles.text, styles.error]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  text: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h5Size, lineHeight: 22 },
  lead: { color: colors.blue_web, fontFamily: fonts.bold },
  error: { color: colors.danger },
});

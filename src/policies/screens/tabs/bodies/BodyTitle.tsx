import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Title of a section in a tab. */
export const BodyTitle = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
});

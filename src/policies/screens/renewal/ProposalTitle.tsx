import { StyleSheet } from 'react-native';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

export const ProposalTitle = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" maxFontSizeMultiplier={largestTitle} style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 35 },
});

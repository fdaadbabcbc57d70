import { StyleSheet } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts } from '@/ui/theme';

export const ProposalTitle = ({ children }: { children: string }) => (
  <Heading style={styles.title}>{children}</Heading>
);

const styles = StyleSheet.create({
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 35 },
});

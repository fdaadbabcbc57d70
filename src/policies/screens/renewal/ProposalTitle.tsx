import { StyleSheet } from 'react-native';
import { Heading, PageHeading } from '@/ui/text/Heading';
import { colors, fonts } from '@/ui/theme';

interface Props {
  /** The first title names the page. */
  isFirst: boolean;
  children: string;
}

export const ProposalTitle = ({ isFirst, children }: Props) => {
  const Title = isFirst ? PageHeading : Heading;
  return <Title style={styles.title}>{children}</Title>;
};

const styles = StyleSheet.create({
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 35 },
});

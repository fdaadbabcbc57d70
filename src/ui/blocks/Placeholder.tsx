import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Heading } from '@/ui/text/Heading';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

/** Stands on the routes whose screen is still to come. */
export const Placeholder = ({ title, children }: PropsWithChildren<{ title: string }>) => {
  const { isTabletView } = useFluidLayout();

  return (
    <View style={[styles.screen, { padding: getView(isTabletView).paddingCorner }]}>
      <Heading style={styles.title}>{title}</Heading>
      <Text style={styles.text}>Stiamo costruendo questa pagina: sarà disponibile a breve.</Text>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', rowGap: 24, backgroundColor: colors.bk3 },
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h2Size, textAlign: 'center' },
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size, textAlign: 'center' },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, getView } from '@/ui/theme';

/** White box with a shadow; its children are rendered below each other. */
export const Card = ({ children }: PropsWithChildren) => <View style={styles.card}>{children}</View>;

const { shadow, spacingNormal } = getView();

const styles = StyleSheet.create({
  card: {
    ...shadow,
    rowGap: spacingNormal,
    padding: spacingNormal,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});

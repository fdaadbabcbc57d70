import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getView } from '@/ui/theme';
import { useFluidLayout } from './FluidLayout';

/** Two cards side by side, or below each other if an enlarged font needs the width. */
export const CardPair = ({ children }: PropsWithChildren) => {
  const { isFontScaling, isTabletView } = useFluidLayout();
  const isStacked = isFontScaling && !isTabletView;

  return (
    <View style={[styles.pair, !isStacked && styles.abreast]}>
      {Children.map(children, (card) => (
        <View style={!isStacked && styles.half}>{card}</View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  pair: { gap: getView().spacingNormal },
  abreast: { flexDirection: 'row' },
  half: { flex: 1 },
});

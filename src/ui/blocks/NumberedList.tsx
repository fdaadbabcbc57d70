import { StyleSheet, View } from 'react-native';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { type Listed, MarkedList } from './MarkedList';

export const NumberedList = (listed: Listed) => {
  const { isTabletDevice } = useFluidLayout();
  const size = isTabletDevice ? 44 : 32;

  return (
    <MarkedList
      {...listed}
      renderMarker={(index) => (
        <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
          <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.number}>
            {index + 1}
          </Text>
        </View>
      )}
      itemStyle={[styles.item, { minHeight: size }]}
    />
  );
};

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.yellow },
  number: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  item: { justifyContent: 'center' },
});

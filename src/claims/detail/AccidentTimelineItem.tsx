import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView, greyText } from '@/ui/theme';

interface Props {
  title: string;
  description: string;
  /** True for the step that the claim has reached. */
  active: boolean;
  last: boolean;
}

export const AccidentTimelineItem = ({ title, description, active, last }: Props) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.item}>
      <View style={styles.rail}>
        <View style={[styles.ring, active && styles.activeRing]}>
          <View style={[styles.dot, active && styles.activeDot]} />
        </View>
        {!active && <View style={[styles.past, last && styles.end]} />}
        {!last && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, active && styles.activeTitle]}>{title}</Text>
        <Text style={[greyText, active && styles.activeDescription]}>{description}</Text>
      </View>
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { spacingHigh, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    item: { flexDirection: 'row', columnGap: spacingNormal, minHeight: isTablet ? 100 : 80 },
    rail: { alignItems: 'center', paddingTop: 4 },
    ring: {
      width: 16,
      height: 16,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: 8,
      borderColor: colors.white,
    },
    activeRing: { borderColor: colors.blue_web },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.bk1 },
    activeDot: { backgroundColor: colors.blue_web },
    past: { width: 2, height: 32, marginTop: -4, backgroundColor: colors.bk1 },
    end: { height: 10 },
    line: { flex: 1, width: 2, marginBottom: -4, backgroundColor: colors.bk2 },
    texts: { flex: 1, paddingBottom: spacingHigh },
    title: { color: colors.bk6, fontFamily: fonts.bold, fontSize: fonts.h5Size },
    activeTitle: { color: colors.blue_web },
    activeDescription: { color: colors.black },
  });
});

import { Animated, StyleSheet, View } from 'react-native';
import { useSlide } from '@/platform/motion/slide';
import { Touchable } from '@/ui/press/Touchable';
import { colors, getView } from '@/ui/theme';

interface Props {
  isActive?: boolean;
  /** Called with the requested state. The switch changes only when `isActive` does. */
  onSwitchPress: (isActive: boolean) => void;
  accessibilityLabel: string;
  accessibilityHint: string;
}

const WIDTH = 51;
const THUMB = 28;
const ROOM = 1.5;
const DURATION = 200;

export const SettingSwitch = ({ isActive = false, onSwitchPress, ...accessibility }: Props) => {
  const slide = useSlide(isActive ? WIDTH - THUMB - 2 * ROOM : 0, DURATION, true);

  return (
    <Touchable
      {...accessibility}
      accessibilityRole="switch"
      accessibilityState={{ checked: isActive, selected: isActive }}
      activeOpacity={0.8}
      onPress={() => onSwitchPress(!isActive)}
      style={styles.area}
    >
      <View style={[styles.track, isActive && styles.activeTrack]}>
        <Animated.View style={[styles.thumb, slide]} />
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  area: { justifyContent: 'center', minHeight: 44 },
  track: {
    width: WIDTH,
    height: 31,
    justifyContent: 'center',
    paddingHorizontal: ROOM,
    borderRadius: 50,
    backgroundColor: colors.bk1,
  },
  activeTrack: { backgroundColor: colors.yellow },
  thumb: {
    ...getView().shadow,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: colors.white,
  },
});

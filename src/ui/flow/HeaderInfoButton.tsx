/*
 * Draws a 24-point info icon tinted white inside a `Touchable`, handing the press handler and the
 * accessibility texts on as they come. The hit slop and the style follow the spread, so these two
 * stay fixed.
 */
import { Image, StyleSheet } from 'react-native';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { colors, getView } from '@/ui/theme';

interface Props {
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Header button that opens the information page of a screen. */
export const HeaderInfoButton = (props: Props) => (
  <Touchable {...props} hitSlop={getView().hitSlop} style={styles.button}>
    <Image source={Images.ic_info} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { borderRadius: 12, marginHorizontal: 16 },
  icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.white },
});

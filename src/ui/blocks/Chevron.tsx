import { Image, StyleSheet } from 'react-native';
import { Images } from '@/ui/images';

/** Marks a row or card that opens another screen. */
export const Chevron = () => <Image source={Images.ic_arrow_down} style={styles.chevron} />;

const styles = StyleSheet.create({
  chevron: { width: 24, height: 24, resizeMode: 'contain', transform: [{ rotate: '-90deg' }] },
});

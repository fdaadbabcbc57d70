/*
 * Draws a list with a yellow dot before each entry, and passes the texts and style on to
 * MarkedList unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { type Listed, MarkedList } from '@/ui/blocks/MarkedList';
import { colors } from '@/ui/theme';

const renderDot = () => <View style={styles.dot} />;

export const BulletList = (listed: Listed) => <MarkedList {...listed} renderMarker={renderDot} />;

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, marginTop: 8, borderRadius: 4, backgroundColor: colors.yellow },
});

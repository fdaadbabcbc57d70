import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconTextRow } from '@/ui/blocks/IconTextRow';
import { type ImageKey, Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { MaxFontScaleContext } from '@/ui/text/Text';

interface Props {
  title: string;
  image: ImageKey;
  accessibilityHint: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const MenuItem = ({ title, image, accessibilityHint, onPress, style }: Props) => (
  <Touchable accessibilityHint={accessibilityHint} onPress={onPress} style={[styles.row, style]}>
    <MaxFontScaleContext value={maxTitleFontScale}>
      <IconTextRow icon={Images[image]} numberOfLines={2} title={title} />
    </MaxFontScaleContext>
  </Touchable>
);

const styles = StyleSheet.create({ row: { height: 60, justifyContent: 'center' } });

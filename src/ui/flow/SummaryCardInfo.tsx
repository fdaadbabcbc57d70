/*
 * Lays out a title and an optional description next to an optional icon button. A missing title
 * still takes up its line, as a space is drawn for it, while a missing description takes none. Any
 * icon centres the texts vertically, even when the button itself isn't drawn for lack of a
 * handler.
 */
import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView, greyText } from '@/ui/theme';

interface Props<Page> {
  title?: string;
  /**
   * Null and undefined draw nothing; an empty string still draws an empty text.
   */
  description?: string | null;
  /** Shown only together with `onIconPress`; `accessibilityLabel` and `accessibilityHint` apply to it. */
  icon?: ImageSourcePropType;
  onIconPress?: (page: Page) => void;
  /** Passed to `onIconPress`. */
  page?: Page;
  /** Lines of the description; 0 means no limit. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/**
 * After the named props are taken out, `accessibility` holds just the label and the hint, which go
 * to the button. `page` is cast on its way to `onIconPress`, so the compiler won't notice when it
 * was left out: a caller that picks another `Page` type must pass it, or its handler receives
 * undefined.
 */
export const SummaryCardInfo = <Page = undefined,>({
  title,
  description,
  icon,
  onIconPress,
  page,
  numberOfLines = 0,
  style,
  titleStyle,
  descriptionStyle,
  ...accessibility
}: Props<Page>) => (
  <View style={[styles.row, style]}>
    <View style={[styles.texts, !!icon && styles.centred]}>
      <Text style={[greyText, titleStyle]}>{title ?? ' '}</Text>
      {description !== undefined && description !== null && (
        <Text
          ellipsizeMode="tail"
          numberOfLines={numberOfLines || undefined}
          style={[styles.description, descriptionStyle]}
        >
          {description}
        </Text>
      )}
    </View>
    {icon && onIconPress && (
      <RoundButton
        {...accessibility}
        hitSlop={getView().hitSlop}
        icon={icon}
        iconStyle={styles.icon}
        onPress={() => onIconPress(page as Page)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 16 },
  texts: { flex: 1 },
  centred: { justifyContent: 'center' },
  description: { color: colors.black, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  icon: { tintColor: colors.blue_web },
});

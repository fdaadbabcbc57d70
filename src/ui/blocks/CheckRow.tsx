import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type TouchableOpacityProps, View } from 'react-native';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { greyText } from '@/ui/theme';
import { CheckMark } from './CheckMark';

/**
 * Screen readers treat the row as one element, so a link in its description becomes an accessibility action
 * of the row.
 */
type LinkActions = Pick<TouchableOpacityProps, 'accessibilityActions' | 'onAccessibilityAction'>;

interface Props<Id> extends LinkActions {
  id: Id;
  description: string | ReactElement;
  descriptionStyle?: StyleProp<TextStyle>;
  isChecked?: boolean;
  /** Takes precedence over `isChecked`. */
  isRefused?: boolean;
  onPress?: (id: Id) => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const CheckRow = <Id,>({
  id,
  description,
  descriptionStyle,
  isChecked,
  isRefused,
  onPress,
  ...accessibility
}: Props<Id>) => (
  <Touchable
    {...accessibility}
    accessibilityState={{ selected: isChecked && !isRefused }}
    activeOpacity={0.8}
    onPress={() => onPress?.(id)}
    style={styles.row}
  >
    <CheckMark isChecked={isChecked} isRefused={isRefused} />
    <View style={styles.description}>
      {typeof description === 'string' ? (
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={[greyText, descriptionStyle]}>
          {description}
        </Text>
      ) : (
        description
      )}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16, minHeight: 44, borderRadius: 4 },
  description: { flex: 1 },
});

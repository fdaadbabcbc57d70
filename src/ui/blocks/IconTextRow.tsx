import type { ReactElement } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { namedButton } from '@/platform/input/pressable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';
import { IconBadge } from './IconBadge';

interface Props {
  icon?: ImageSourcePropType;
  title: string;
  description?: string | ReactElement;
  /** Lines of the title. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /** Style of the badge. */
  iconStyle?: StyleProp<ViewStyle>;
}

/** Not pressable itself: callers wrap it. */
export const IconTextRow = ({ icon, title, description, numberOfLines, style, ...styled }: Props) => {
  const { t } = useLocalization();
  const hint = t('accessibility.this_button_allows_you') + t('accessibility.select_element');

  return (
    <View style={[styles.row, style]}>
      {icon && <IconBadge icon={icon} iconSize={32} style={styled.iconStyle} />}
      <View style={styles.texts}>
        <Text
          {...namedButton(title, hint)}
          numberOfLines={numberOfLines}
          style={[styles.title, styled.titleStyle]}
        >
          {title}
        </Text>
        {typeof description === 'string' ? (
          <Text maxFontSizeMultiplier={maxTitleFontScale} style={[greyText, styled.descriptionStyle]}>
            {description}
          </Text>
        ) : (
          description
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  texts: { flex: 1 },
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size },
});

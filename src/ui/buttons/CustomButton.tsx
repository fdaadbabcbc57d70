import { isValidElement, type ReactElement, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ShimmerBlade } from '@/ui/loading/Shimmer';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme';
import { styles } from './CustomButton.styles';
import { getPressedColor } from './pressedColor';
import { getTitleShadow } from './titleShadow';

interface Props {
  title?: string;
  description?: string;
  onPress?: () => void;
  /** Its background colour also determines the colour of the pressed button. */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  leftIcon?: ImageSourcePropType;
  rightIcon?: ImageSourcePropType | ReactElement;
  /** Also applied to the spinner that replaces the icon. */
  leftIconStyle?: StyleProp<ImageStyle>;
  rightIconStyle?: StyleProp<ImageStyle>;
  /** Style of the spinner of a disabled button. */
  loaderIconStyle?: StyleProp<ViewStyle>;
  /** Shows a spinner instead of the left icon, or beside the title of a disabled button. */
  load?: boolean;
  /** Shows a shimmer and ignores presses until the button's data has loaded. */
  onLoad?: boolean;
  touchAreaStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  allowFontScalingTitle?: boolean;
}

export const CustomButton = ({
  title,
  description,
  onPress,
  buttonStyle,
  textStyle,
  descriptionStyle,
  disabled = false,
  leftIcon,
  rightIcon,
  leftIconStyle,
  rightIconStyle,
  loaderIconStyle,
  load = false,
  onLoad = false,
  touchAreaStyle,
  allowFontScalingTitle,
  ...accessibility
}: Props) => {
  const [isPressed, setIsPressed] = useState(false);
  const hasIcon = Boolean(leftIcon || rightIcon);
  const isWaiting = disabled && load;

  const leftSlot = () => {
    if (isWaiting) {
      return <ActivityIndicator color={colors.lighterWhite} style={[styles.leftIcon, loaderIconStyle]} />;
    }
    if (!leftIcon) return null;
    return load ? (
      <ActivityIndicator
        color={colors.blue_corvena}
        style={[styles.leftIcon, leftIconStyle as StyleProp<ViewStyle>]}
      />
    ) : (
      <Image source={leftIcon} style={[styles.icon, styles.leftIcon, leftIconStyle]} />
    );
  };

  return (
    <Touchable
      {...accessibility}
      activeOpacity={1}
      disabled={disabled}
      onPress={onLoad ? undefined : onPress}
      onPressIn={() => setIsPressed(!onLoad)}
      onPressOut={() => setIsPressed(false)}
      style={[styles.touchArea, touchAreaStyle]}
    >
      <View
        style={[
          styles.body,
          buttonStyle,
          disabled && styles.disabled,
          (hasIcon || isWaiting) && styles.row,
          hasIcon && styles.spread,
        ]}
      >
        {isPressed && !disabled && (
          <View style={[styles.pressed, { backgroundColor: getPressedColor(buttonStyle) }]} />
        )}
        {leftSlot()}
        {!!(title || description) && (
          <View style={[styles.texts, hasIcon && styles.fillingTexts]}>
            {!!title && (
              <Text
                allowFontScaling={allowFontScalingTitle}
                maxFontSizeMultiplier={maxTitleFontScale}
                style={[
                  styles.title,
                  !hasIcon && styles.centred,
                  textStyle,
                  !disabled && getTitleShadow(buttonStyle, textStyle),
                ]}
              >
                {title}
              </Text>
            )}
            {!!description && (
              <Text
                maxFontSizeMultiplier={maxTitleFontScale}
                style={[styles.description, !hasIcon && styles.centred, descriptionStyle]}
              >
                {description}
              </Text>
            )}
          </View>
        )}
        {isValidElement(rightIcon)
          ? rightIcon
          : rightIcon && <Image source={rightIcon} style={[styles.icon, styles.rightIcon, rightIconStyle]} />}
        {onLoad && <ShimmerBlade style={styles.blade} />}
      </View>
    </Touchable>
  );
};

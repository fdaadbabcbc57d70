import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { ShimmerBlade } from '@/ui/loading/Shimmer';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { getStyles } from './ServiceCard.styles';

/** Props of the pressed card, passed to `onPress`. */
export interface PressedService<Screen, Type> {
  title?: string;
  image?: ImageSourcePropType;
  screen?: Screen;
  type?: Type;
  active?: boolean;
}

interface Props<Screen, Type> extends PressedService<Screen, Type> {
  description?: string;
  /** Rendered instead of the title. */
  iconTitle?: ImageSourcePropType;
  imageArray?: ImageSourcePropType[];
  inactiveImage?: ImageSourcePropType;
  /** Also called on an inactive card, unless `disabledButton` is set. */
  onPress?: (service: PressedService<Screen, Type>) => void;
  /** Shows the badge of an inactive card. */
  disabledIcon?: boolean;
  disabledButton?: boolean;
  onLoad?: boolean;
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  iconTitleStyle?: StyleProp<ImageStyle>;
  bladeStyle?: StyleProp<ImageStyle>;
}

export const ServiceCard = <Screen, Type>(props: Props<Screen, Type>) => {
  const { title, image, screen, type, active, description, iconTitle, imageArray, imageStyle } = props;
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <Touchable
      accessibilityHint={props.accessibilityHint}
      disabled={props.onLoad || props.disabledButton}
      onPress={() => props.onPress?.({ title, image, screen, type, active })}
      style={[styles.card, props.style]}
    >
      <View style={[styles.content, !active && styles.inactive, props.contentStyle]}>
        <View style={styles.pictures}>
          {imageArray?.map((picture, index) => (
            <Image key={index} source={picture} style={imageStyle} />
          ))}
          {image && (
            <Image
              source={active ? image : (props.inactiveImage ?? image)}
              style={[styles.picture, !active && styles.faded, imageStyle]}
            />
          )}
        </View>
        {!active && props.disabledIcon !== false && (
          <Image source={Images.ic_non_disponibile} style={styles.badge} />
        )}
        {iconTitle ? (
          <Image accessibilityLabel={title} source={iconTitle} style={props.iconTitleStyle} />
        ) : (
          <FittingText
            maxFontSizeMultiplier={maxTitleFontScale}
            numberOfLines={2}
            style={[styles.title, props.titleStyle, !active && styles.fadedText]}
          >
            {title}
          </FittingText>
        )}
        {!!description && (
          <Text
            maxFontSizeMultiplier={maxTitleFontScale}
            numberOfLines={3}
            style={[styles.description, props.descriptionStyle, !active && styles.fadedText]}
          >
            {description}
          </Text>
        )}
      </View>
      {props.onLoad && !active && <ShimmerBlade style={[styles.blade, props.bladeStyle]} />}
    </Touchable>
  );
};

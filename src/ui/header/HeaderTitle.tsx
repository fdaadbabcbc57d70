import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { IconBadge } from '@/ui/blocks/IconBadge';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Heading, PageHeading } from '@/ui/text/Heading';
import { type TooltipFlow, TooltipIds } from '@/ui/tour/flows';
import type { CreateTooltip } from '@/ui/tour/useTooltipFactory';
import { HeaderAction, type HeaderActionProps } from './HeaderAction';
import { getStyles } from './HeaderTitle.styles';
import { HeaderTitleLoader } from './HeaderTitleLoader';

interface Props extends HeaderActionProps {
  text?: string;
  /** Names a card, not the page: screen readers don't move to it. */
  isCardTitle?: boolean;
  titleNumberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  icon?: ImageSourcePropType;
  /** Also applied to the circle that replaces the icon while loading. */
  iconStyle?: StyleProp<ImageStyle>;
  /** Rendered in a round badge with the colour of `colorImage`. */
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  colorImage?: StyleProp<ViewStyle>;
  /** Shows the button at the right end. */
  edit?: boolean;
  feedbackButtonEnabled?: boolean;
  onFeedbackButtonPress?: () => void;
  onLoad?: boolean;
  /** The tour is running on this screen. */
  isTutorial?: boolean;
  tooltipFlow?: TooltipFlow;
  createTooltip?: CreateTooltip;
  onPressTutorialStep?: () => void;
}

export const HeaderTitle = ({
  text,
  isCardTitle = false,
  titleNumberOfLines = 2,
  textStyle,
  style,
  icon,
  iconStyle,
  image,
  imageStyle,
  colorImage,
  edit = false,
  feedbackButtonEnabled = false,
  onFeedbackButtonPress,
  onLoad = false,
  isTutorial = false,
  tooltipFlow,
  createTooltip,
  onPressTutorialStep,
  ...action
}: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  if (onLoad) {
    return (
      <View style={[styles.row, style]}>
        <HeaderTitleLoader iconStyle={iconStyle as StyleProp<ViewStyle>} />
      </View>
    );
  }

  const Title = isCardTitle ? Heading : PageHeading;

  const isAnchorOf = (step: TooltipIds) => isTutorial && tooltipFlow?.currentStep === step;

  /** Wraps the element in the tour's tooltip while the tour is at `step`. */
  const anchor = (step: TooltipIds, element: ReactNode) =>
    isAnchorOf(step) && tooltipFlow && createTooltip
      ? createTooltip({
          tooltipFlow,
          isVisible: isTutorial,
          childrenWrapperStyle: styles.anchor,
          onTooltipContentButtonPress: () => onPressTutorialStep?.(),
        })(element)
      : element;

  return (
    <View style={[styles.row, style]}>
      <View style={styles.left}>
        {icon && anchor(TooltipIds.homeTutorialHeaderStep, <Image source={icon} style={iconStyle} />)}
        {image && (
          <IconBadge icon={image} iconSize={28} iconStyle={imageStyle} style={[styles.badge, colorImage]} />
        )}
        {text !== undefined && (
          <View style={styles.titleBox}>
            <Title
              accessibilityLabel={text}
              ellipsizeMode="tail"
              numberOfLines={titleNumberOfLines}
              style={[styles.title, textStyle]}
            >
              {text}
            </Title>
          </View>
        )}
      </View>
      {(edit || action.hasArrow) &&
        anchor(
          TooltipIds.insuranceTutorialHeaderStep,
          <HeaderAction
            {...action}
            isAnchor={isAnchorOf(TooltipIds.insuranceTutorialHeaderStep)}
            styles={styles}
          />,
        )}
      {feedbackButtonEnabled && (
        <CustomButton onPress={onFeedbackButtonPress} title={t('common.medallia_feedback')} />
      )}
    </View>
  );
};

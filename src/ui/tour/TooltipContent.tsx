import { View } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { getStyles, type TooltipContentThemes } from './TooltipContent.styles';

export interface TooltipContentProps {
  title?: TextKey;
  description?: TextKey;
  /** Counter such as "2/4". */
  progress?: string;
  buttonTitle?: TextKey;
  onButtonPress?: () => void;
  showButton?: boolean;
  showProgress?: boolean;
  theme?: TooltipContentThemes;
  /** Makes the whole tooltip a single element for screen readers. */
  containerAccessible?: boolean;
  containerAccessibilityHint?: TextKey;
  /** Called by a press on the tooltip itself, if `containerAccessible`. */
  onContainerPress?: () => void;
  buttonAccessibilityLabel?: TextKey;
  buttonAccessibilityHint?: TextKey;
}

export const TooltipContent = ({
  title,
  description,
  progress,
  buttonTitle,
  onButtonPress,
  showButton = true,
  showProgress = true,
  theme = 'white',
  containerAccessible = false,
  containerAccessibilityHint,
  onContainerPress,
  buttonAccessibilityLabel,
  buttonAccessibilityHint,
}: TooltipContentProps) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView, theme);
  const translated = (key?: TextKey) => key && t(key);
  const hasProgress = showProgress && !!progress;
  const hasButton = showButton && !!onButtonPress;

  const body = (
    <>
      {title && (
        <Text style={styles.title} allowFontScaling={false}>
          {t(title)}
        </Text>
      )}
      {description && (
        <HighlightedText text={t(description)} style={styles.description} allowFontScaling={false} />
      )}
      {(hasProgress || hasButton) && (
        <View style={styles.row}>
          <View style={styles.progressBox}>
            {hasProgress && (
              <Text style={styles.progress} allowFontScaling={false} aria-hidden>
                {progress}
              </Text>
            )}
          </View>
          <View style={styles.buttonBox}>
            {hasButton && (
              <CustomButton
                title={translated(buttonTitle)}
                allowFontScalingTitle={false}
                accessibilityLabel={translated(buttonAccessibilityLabel)}
                accessibilityHint={translated(buttonAccessibilityHint)}
                onPress={onButtonPress}
              />
            )}
          </View>
        </View>
      )}
    </>
  );

  return containerAccessible ? (
    <Touchable
      style={styles.container}
      activeOpacity={1}
      accessibilityHint={translated(containerAccessibilityHint)}
      onPress={onContainerPress}
    >
      {body}
    </Touchable>
  ) : (
    <View style={styles.container}>{body}</View>
  );
};

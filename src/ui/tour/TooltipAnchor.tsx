import { useEffect, useRef, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { Touchable } from '@/ui/press/Touchable';
import type { TooltipIds } from './flows';
import { addShownStep } from './shownSteps';
import type { TooltipProps } from './steps/baseTooltip';
import { TooltipOverlay } from './TooltipOverlay';
import { useAnchorLayout } from './useAnchorLayout';
import { useTourArea } from './useTourArea';

interface Props {
  step: TooltipIds;
  isVisible: boolean;
  tooltipProps: TooltipProps;
  /** Text of the tooltip, for screen readers. */
  label: string;
  content: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onClose: () => void;
  children: ReactNode;
  /** Replaces the child on top of the dimmed screen. */
  highlightedChild?: ReactNode;
}

/** No touches, no keyboard focus, hidden from screen readers. */
const inert = { 'aria-hidden': true, inert: true, pointerEvents: 'none' } as const;

/** Highlights its child and opens the tooltip of `step` beside it, while the child is on screen. */
export const TooltipAnchor = ({
  step,
  isVisible,
  tooltipProps,
  label,
  content,
  style,
  onPress,
  onClose,
  children,
  highlightedChild = children,
}: Props) => {
  const element = useRef<ViewInstance>(null);
  const area = useTourArea();
  const isOnTop = useIsOnTop();
  const layout = useAnchorLayout(element, isVisible && isOnTop);
  const isShown =
    !!layout &&
    layout.x + layout.width >= 0 &&
    layout.y + layout.height >= 0 &&
    layout.x <= area.width &&
    layout.y <= area.height;

  useEffect(() => (isShown ? addShownStep(step) : undefined), [isShown, step]);

  // Without `onPress`, a tap on the element reaches the overlay and closes the tooltip.
  const renderElement = (child: ReactNode) => (
    <View pointerEvents="box-none" style={[styles.element, style]}>
      <View {...inert} style={[styles.element, style]}>
        {child}
      </View>
      {onPress && <Touchable accessibilityLabel={label} style={StyleSheet.absoluteFill} onPress={onPress} />}
    </View>
  );

  return (
    <View>
      <View ref={element} collapsable={false} aria-hidden={isShown}>
        {renderElement(children)}
      </View>
      {isShown && (
        <TooltipOverlay
          {...tooltipProps}
          anchor={layout}
          highlighted={renderElement(highlightedChild)}
          onClose={onClose}
        >
          {content}
        </TooltipOverlay>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ element: { width: '100%' } });

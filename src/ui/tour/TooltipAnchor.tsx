import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { Inert } from '@/platform/Inert';
import { Touchable } from '@/ui/press/Touchable';
import type { TooltipIds } from './flows';
import { shownSteps } from './shownSteps';
import type { TooltipProps } from './steps/BaseTooltip';
import { TooltipOverlay } from './TooltipOverlay';
import { useAnchorFrame } from './useAnchorFrame';
import { useIsOnTop } from './useIsOnTop';

interface Props {
  step: TooltipIds;
  isVisible: boolean;
  tooltipProps: TooltipProps;
  /** What the bubble says, for screen readers. */
  label: string;
  content: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** Highlights its child and opens the bubble of a step beside it, wherever the child stands. */
export const TooltipAnchor = (props: Props) => {
  const { step, isVisible, tooltipProps, label, content, onPress, onClose } = props;
  const element = useRef<View>(null);
  const window = useWindowDimensions();
  const isOnTop = useIsOnTop();
  const frame = useAnchorFrame(element, isVisible && isOnTop);
  const isShown =
    !!frame &&
    frame.x + frame.width >= 0 &&
    frame.y + frame.height >= 0 &&
    frame.x <= window.width &&
    frame.y <= window.height;

  useEffect(() => {
    if (!isShown) return;
    shownSteps.add(step);
    return () => void shownSteps.delete(step);
  }, [isShown, step]);

  const style = [styles.element, props.style];
  const child = <Inert style={style}>{props.children}</Inert>;
  const pressable = onPress ? (
    <Touchable accessibilityLabel={label} onPress={onPress}>
      {child}
    </Touchable>
  ) : (
    child
  );

  return (
    <>
      <View ref={element} collapsable={false} style={style} aria-hidden={isShown}>
        {pressable}
      </View>
      {isShown && (
        <TooltipOverlay
          {...tooltipProps}
          anchor={frame}
          highlighted={pressable}
          label={label}
          onClose={onClose}
        >
          {content}
        </TooltipOverlay>
      )}
    </>
  );
};

const styles = StyleSheet.create({ element: { width: '100%' } });

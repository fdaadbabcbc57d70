import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSheetTransition } from '@/platform/motion/sheetTransition';
import { Overlay } from '@/platform/window/overlay';
import { BetweenBars } from '@/platform/window/systemBars';
import { Touchable } from '@/ui/press/Touchable';
import { TouchGuard, useTouchGuardAfterOverlay } from '@/ui/press/TouchGuard';
import { colors } from '@/ui/theme';
import { getTooltipPosition, type LayoutRectangle } from './getTooltipPosition';
import type { TooltipProps } from './steps/baseTooltip';
import { useTourArea } from './useTourArea';

interface Props extends TooltipProps {
  /** Layout of the highlighted element, relative to `useTourArea`. */
  anchor: LayoutRectangle;
  /** Copy of the element, rendered on top of the dimmed screen. */
  highlighted: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

export const TooltipOverlay = ({ anchor, highlighted, onClose, children, ...settings }: Props) => {
  const window = useTourArea();
  const { fade } = useSheetTransition(true);
  useTouchGuardAfterOverlay(true);
  const [tooltip, setTooltip] = useState({ width: 0, height: 0 });
  const { displayInsets, arrowSize, contentStyle, closeOnChildInteraction } = settings;
  const { side, top, left, arrowLeft } = getTooltipPosition({ ...settings, window, anchor, tooltip });

  const room: ViewStyle = { top, left: displayInsets.left, right: displayInsets.right };
  const { width, height } = arrowSize;
  const color = contentStyle.backgroundColor;
  const arrow: ViewStyle = {
    left: arrowLeft,
    borderLeftWidth: width / 2,
    borderRightWidth: width / 2,
    ...(side === 'top'
      ? { bottom: -height, borderTopWidth: height, borderTopColor: color }
      : { top: -height, borderBottomWidth: height, borderBottomColor: color }),
  };

  return (
    <Overlay onClose={onClose}>
      <TouchGuard>
        <Animated.View onAccessibilityEscape={onClose} style={[styles.layer, fade]}>
          <Touchable
            accessible={false}
            activeOpacity={1}
            testID="beside"
            style={styles.dimmed}
            onPress={onClose}
          />
          <BetweenBars>
            <View style={[styles.room, room]} pointerEvents="box-none">
              <View
                style={[contentStyle, { marginLeft: left - displayInsets.left }]}
                onLayout={({ nativeEvent }) => setTooltip(nativeEvent.layout)}
              >
                {children}
                <View style={[styles.arrow, arrow]} />
              </View>
            </View>
            <View
              style={[styles.highlighted, { ...anchor, left: anchor.x, top: anchor.y }]}
              pointerEvents={closeOnChildInteraction ? 'box-none' : 'auto'}
            >
              {highlighted}
            </View>
          </BetweenBars>
        </Animated.View>
      </TouchGuard>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  layer: { flex: 1 },
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: colors.overlay },
  room: { alignItems: 'flex-start', position: 'absolute', zIndex: 1 },
  arrow: { borderColor: 'transparent', height: 0, position: 'absolute', width: 0 },
  highlighted: { position: 'absolute' },
});

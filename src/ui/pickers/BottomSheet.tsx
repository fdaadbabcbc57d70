import type { PropsWithChildren } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { Overlay } from '@/platform/overlay';
import { useSheetTransition } from '@/platform/motion/sheetTransition';
import { BetweenBars } from '@/platform/systemBars';
import { TouchGuard, useTouchGuardAfterOverlay } from '@/ui/press/TouchGuard';
import { Touchable } from '@/ui/press/Touchable';
import { colors, getView } from '@/ui/theme';

interface Props {
  isVisible: boolean;
  /** Asked for by a press beside the sheet or the back button; the sheet doesn't close itself. */
  onClose?: () => void;
  /** Of the back button, where it isn't the same. */
  onBack?: () => void;
  onModalHide?: () => void;
  /** Where the sheet stands. */
  style?: StyleProp<ViewStyle>;
}

/** It lies over every screen, so it makes way for one that opens meanwhile, and comes back after that. */
export const BottomSheet = ({
  isVisible,
  onClose,
  onBack = onClose,
  onModalHide,
  style,
  children,
}: PropsWithChildren<Props>) => {
  const isShown = useIsOnTop() && isVisible;
  const { isPresent, fade, rise } = useSheetTransition(isShown, () => {
    if (!isVisible) onModalHide?.();
  });
  useTouchGuardAfterOverlay(isShown);
  if (!isPresent) return null;

  return (
    <Overlay isLeaving={!isShown} onClose={onBack}>
      <TouchGuard step={isShown}>
        <Animated.View style={[styles.backdrop, fade]}>
          <Touchable
            accessible={false}
            activeOpacity={1}
            onPress={onClose}
            style={styles.backdropArea}
            testID="beside"
          />
        </Animated.View>
        <BetweenBars>
          <Animated.View
            onAccessibilityEscape={onBack}
            pointerEvents={isShown ? 'box-none' : 'none'}
            style={[styles.place, style, rise]}
          >
            {children}
          </Animated.View>
        </BetweenBars>
      </TouchGuard>
    </Overlay>
  );
};

/** Of the backdrop, under the status bar, so that there is always something to press beside the sheet. */
const STRIP = 44;

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.modalBackground },
  backdropArea: { flex: 1 },
  place: { flex: 1, justifyContent: 'flex-end', paddingTop: getView().paddingTop + STRIP },
});

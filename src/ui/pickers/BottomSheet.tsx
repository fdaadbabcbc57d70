import type { PropsWithChildren } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useSheetTransition } from '@/platform/motion/sheetTransition';
import { Overlay } from '@/platform/window/overlay';
import { BetweenBars } from '@/platform/window/systemBars';
import { Touchable } from '@/ui/press/Touchable';
import { TouchGuard, useTouchGuardAfterOverlay } from '@/ui/press/TouchGuard';
import { colors, getView } from '@/ui/theme';

interface Props {
  isVisible: boolean;
  /** Called by a tap outside the sheet and by the back button; the sheet doesn't close itself. */
  onClose?: () => void;
  /** Replaces `onClose` for the back button. */
  onBack?: () => void;
  onModalHide?: () => void;
  /** Style of the area in which the sheet is positioned. */
  style?: StyleProp<ViewStyle>;
}

/** Rendered over all screens, so it hides while another screen is open on top, and returns afterwards. */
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

/** Height of the backdrop above the tallest sheet, so that there is always room to tap outside it. */
const STRIP = 44;

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.modalBackground },
  backdropArea: { flex: 1 },
  place: { flex: 1, justifyContent: 'flex-end', paddingTop: getView().paddingTop + STRIP },
});

import { createContext, type PropsWithChildren, use, useCallback, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onAlertDismissed } from '@/platform/window/alertButtons';

const GUARD_DELAY = 400;

const TouchGuardContext = createContext(() => {});

interface Props {
  step?: unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * Blocks touches for 400 ms after mounting and whenever `step` changes, so that the second tap of a double
 * tap doesn't hit the new content. A transparent overlay takes the touches, so a scroll in progress isn't
 * interrupted.
 */
export const TouchGuard = ({ step, style, children }: PropsWithChildren<Props>) => {
  const [arrival, setArrival] = useState({ step });
  const [settled, setSettled] = useState<object>();
  if (arrival.step !== step) setArrival({ step });

  useEffect(() => {
    const timer = setTimeout(() => setSettled(arrival), GUARD_DELAY);
    return () => clearTimeout(timer);
  }, [arrival]);

  const restartGuard = useCallback(() => setArrival((last) => ({ ...last })), []);
  useEffect(() => onAlertDismissed(restartGuard), [restartGuard]);

  return (
    <TouchGuardContext value={restartGuard}>
      <View style={[styles.fill, style]}>
        <View style={[styles.fill, styles.under]}>{children}</View>
        <View
          collapsable={false}
          pointerEvents={settled === arrival ? 'none' : 'auto'}
          style={StyleSheet.absoluteFill}
          testID="cover"
        />
      </View>
    </TouchGuardContext>
  );
};

/** Blocks touches again right after a sheet over this content has closed. */
export const useTouchGuardAfterOverlay = (isCovered: boolean) => {
  const restartGuard = use(TouchGuardContext);
  useEffect(() => (isCovered ? restartGuard : undefined), [isCovered, restartGuard]);
};

/**
 * Blocks touches again when `step` changes: the layout has moved, and another element is now under the
 * finger.
 */
export const useTouchGuardOnChange = (step: unknown) => {
  const restartGuard = use(TouchGuardContext);
  useEffect(() => restartGuard, [step, restartGuard]);
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** Keeps elements with a shadow below the transparent overlay. */
  under: { isolation: 'isolate' },
});

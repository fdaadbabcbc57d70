import { createContext, type PropsWithChildren, use, useCallback, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onAlertDismissed } from '@/platform/alertButtons';

const GUARD_DELAY = 400;

const TouchGuardContext = createContext(() => {});

interface Props {
  step?: unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * Takes no touch for a moment after it came up, and after each new step: the second tap of a quick pair was meant
 * for what stood there before. The touches end at a cover, so that a scrolling under way goes on.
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

/** What a sheet has covered comes up once more when that goes. */
export const useTouchGuardAfterOverlay = (isCovered: boolean) => {
  const restartGuard = use(TouchGuardContext);
  useEffect(() => (isCovered ? restartGuard : undefined), [isCovered, restartGuard]);
};

/** With each new step, what lies around has moved: another element is now where the last one was pressed. */
export const useTouchGuardOnChange = (step: unknown) => {
  const restartGuard = use(TouchGuardContext);
  useEffect(() => restartGuard, [step, restartGuard]);
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** A shadow would lift what it belongs to over the cover. */
  under: { isolation: 'isolate' },
});

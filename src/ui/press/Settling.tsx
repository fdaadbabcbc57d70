import { createContext, type PropsWithChildren, use, useCallback, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onAlertLeft } from '@/platform/alertButtons';

const REST = 400;

const SettleContext = createContext(() => {});

interface Props {
  step?: unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * Takes no touch for a moment after it came up, and after each new step: the second tap of a quick pair was meant
 * for what stood there before. The touches end at a cover, so that a scrolling under way goes on.
 */
export const Settling = ({ step, style, children }: PropsWithChildren<Props>) => {
  const [arrival, setArrival] = useState({ step });
  const [settled, setSettled] = useState<object>();
  if (arrival.step !== step) setArrival({ step });

  useEffect(() => {
    const timer = setTimeout(() => setSettled(arrival), REST);
    return () => clearTimeout(timer);
  }, [arrival]);

  const settleAgain = useCallback(() => setArrival((last) => ({ ...last })), []);
  useEffect(() => onAlertLeft(settleAgain), [settleAgain]);

  return (
    <SettleContext value={settleAgain}>
      <View style={[styles.fill, style]}>
        <View style={[styles.fill, styles.under]}>{children}</View>
        <View
          collapsable={false}
          pointerEvents={settled === arrival ? 'none' : 'auto'}
          style={StyleSheet.absoluteFill}
          testID="cover"
        />
      </View>
    </SettleContext>
  );
};

/** What a sheet has covered comes up once more when that goes. */
export const useSettlingBelow = (isCovered: boolean) => {
  const settleAgain = use(SettleContext);
  useEffect(() => (isCovered ? settleAgain : undefined), [isCovered, settleAgain]);
};

/** With each new step, what lies around has moved: another element is now where the last one was pressed. */
export const useSettlingWith = (step: unknown) => {
  const settleAgain = use(SettleContext);
  useEffect(() => settleAgain, [step, settleAgain]);
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** A shadow would lift what it belongs to over the cover. */
  under: { isolation: 'isolate' },
});

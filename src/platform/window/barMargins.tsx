import { createContext, type PropsWithChildren, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { noInsets } from './noInsets';

const BarsContext = createContext<EdgeInsets>(noInsets);

/** Size of the system bars and the camera cutout around `BetweenBars`. */
export const useBars = () => use(BarsContext);

/** Adds margins for the bars, and takes them from the insets, so that headers inside don't add them again. */
export const BarMargins = ({ bars, children }: PropsWithChildren<{ bars: EdgeInsets }>) => {
  const insets = useSafeAreaInsets();
  const { top, right, bottom, left } = bars;
  const room = { marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left };
  const others = {
    top: insets.top - top,
    right: insets.right - right,
    bottom: insets.bottom - bottom,
    left: insets.left - left,
  };

  return (
    <BarsContext value={bars}>
      <SafeAreaInsetsContext value={others}>
        <View pointerEvents="box-none" style={[styles.fill, room]}>
          {children}
        </View>
      </SafeAreaInsetsContext>
    </BarsContext>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });

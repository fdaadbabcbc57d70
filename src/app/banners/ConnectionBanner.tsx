import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { useSlide } from '@/platform/motion/slide';
import { type NetworkState, onNetworkState } from '@/platform/network/networkState';
import { useStatusBarHeight } from '@/platform/window/useStatusBarHeight';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

const HIDDEN = -200;
const SLIDE = 300;
const GAP = 5;

export const checkConnection = ({ isConnected, isInternetReachable }: NetworkState) =>
  isInternetReachable == null || Boolean(isInternetReachable && isConnected);

export const ConnectionBanner = () => {
  const { t } = useLocalization();
  const [isOnline, setIsOnline] = useState(true);
  const paddingTop = Math.max(GAP, useStatusBarHeight());
  const slide = useSlide(isOnline ? HIDDEN : 0, SLIDE);

  useEffect(() => onNetworkState((state) => setIsOnline(checkConnection(state))), []);

  return (
    <Animated.View aria-hidden={isOnline} pointerEvents="none" style={[styles.bar, { paddingTop }, slide]}>
      {/* Not the bar: TalkBack would only read what is visible of it, and it is still above the screen. */}
      <Text accessibilityLiveRegion="assertive" style={styles.text}>
        {isOnline ? '' : t('common.no_connection')}
      </Text>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    zIndex: 1000,
    width: '100%',
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: GAP,
    backgroundColor: colors.danger,
  },
  text: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h6Size },
});

import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { isNotch } from '@/core/configuration/native';
import { useLocalization } from '@/core/texts/useLocalization';
import { device } from '@/platform/device';
import { type NetworkState, onNetworkState } from '@/platform/networkState';
import { useSlide } from '@/platform/motion/slide';
import { Announcement } from '@/ui/accessibility/Announcement';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

const HIDDEN = -200;
const SLIDE = 300;

export const checkConnection = ({ isConnected, isInternetReachable }: NetworkState) =>
  isInternetReachable == null || Boolean(isInternetReachable && isConnected);

export const ConnectionBanner = () => {
  const { t } = useLocalization();
  const [isOnline, setIsOnline] = useState(true);
  const slide = useSlide(isOnline ? HIDDEN : 0, SLIDE);

  const text = isOnline ? '' : t('common.no_connection');

  useEffect(() => onNetworkState((state) => setIsOnline(checkConnection(state))), []);

  return (
    <Animated.View
      accessibilityLiveRegion="assertive"
      aria-hidden={isOnline}
      pointerEvents="none"
      style={[styles.bar, slide]}
    >
      <Text style={styles.text}>{text}</Text>
      <Announcement text={text} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    zIndex: 1000,
    width: '100%',
    height: isNotch() ? 60 : 50,
    alignItems: 'center',
    justifyContent: device.os === 'ios' ? 'flex-end' : 'center',
    backgroundColor: colors.danger,
  },
  text: {
    marginBottom: device.os === 'ios' ? 5 : 0,
    color: colors.white,
    fontFamily: fonts.bold,
    fontSize: fonts.h6Size,
  },
});

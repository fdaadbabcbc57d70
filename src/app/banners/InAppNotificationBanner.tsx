import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { isNotch } from '@/core/configuration/native';
import type { BannerNotification } from '@/home/notifications/models/pushNotification';
import { useSlide } from '@/platform/motion/slide';
import { useStatusBarHeight } from '@/platform/window/useStatusBarHeight';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

const HIDDEN = -300;
const SLIDE = 500;
const STAY = 5000;
const MIN_TOP = 22;
const RADIUS = 10;

interface Props {
  notification: BannerNotification;
  onPress: () => void;
}

/** Slides in for each notification and out again after a few seconds. */
export const InAppNotificationBanner = ({ notification, onPress }: Props) => {
  const { dimensions, isTabletView } = useFluidLayout();
  const { spacingNormal, shadow } = getView(isTabletView);
  const [isShown, setIsShown] = useState(false);
  const top = Math.max(MIN_TOP, useStatusBarHeight());
  const slide = useSlide(isShown ? 0 : HIDDEN, SLIDE);

  useEffect(() => {
    const turns = [setTimeout(() => setIsShown(true)), setTimeout(() => setIsShown(false), STAY)];
    return () => turns.forEach(clearTimeout);
  }, [notification]);

  const press = () => {
    setIsShown(false);
    onPress();
  };

  const { title, body } = notification.data;

  return (
    <Animated.View aria-hidden={!isShown} style={[styles.place, { top }, slide]}>
      <Touchable
        accessibilityLabel={[title, body].filter(Boolean).join('. ')}
        activeOpacity={0.9}
        disabled={!isShown}
        onPress={press}
        style={[styles.card, shadow, { width: dimensions.width - spacingNormal }]}
      >
        <View style={styles.badge}>
          <Image source={Images.ic_notifications} style={styles.icon} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text numberOfLines={1} style={styles.body}>
            {body}
          </Text>
        </View>
      </Touchable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 1000, alignSelf: 'center' },
  /** Not clipped: on iPhones, `overflow` also hides the shadow. */
  card: {
    flexDirection: 'row',
    minHeight: isNotch() ? 80 : 70,
    borderRadius: RADIUS,
    backgroundColor: colors.blue_web,
  },
  badge: {
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: RADIUS,
    borderBottomLeftRadius: RADIUS,
    backgroundColor: colors.yellow,
  },
  icon: { width: 20, height: 20, tintColor: colors.white },
  texts: { flex: 1, justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 8 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  body: { color: colors.white, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
});

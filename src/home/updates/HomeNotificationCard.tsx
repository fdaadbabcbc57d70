import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Image, View } from 'react-native';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFade } from '@/platform/motion/fade';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { HtmlText } from '@/ui/text/HtmlText';
import { parseHtml } from '@/ui/text/parseHtml';
import { nodesToText } from '@/ui/text/htmlToText';
import { truncateHtml } from '@/ui/text/truncateHtml';
import { MaxFontScaleContext, Text } from '@/ui/text/Text';
import type { NotificationListItem } from '../notifications/models/notification';
import { getNotificationLabel } from '../notifications/models/getNotificationLabel';
import { notificationIcons } from '../notifications/models/notificationIcons';
import { getStyles } from './HomeNotificationCard.styles';

type Id = NotificationListItem['id'];

interface Props {
  id: Id;
  title: string;
  /** Notification code. */
  type: string;
  /** HTML. */
  description: string;
  onPress: (code: string, id: Id) => void;
  onPressClose: (id: Id) => void;
}

/** As much text as fits on a phone. */
const MAX_CHARACTERS = 80;

const FADE_OUT = 300;
const FADE_IN = 200;

export const HomeNotificationCard = ({ id, title, type, description, onPress, onPressClose }: Props) => {
  const { t } = useLocalization();
  const { isTabletView, isFontScaling } = useFluidLayout();
  const styles = getStyles(isTabletView, { isFontScaling });
  const [isClosing, setIsClosing] = useState(false);
  const fade = useFade(isClosing ? 0 : 1, isClosing ? FADE_OUT : FADE_IN);
  const icon = notificationIcons[type];
  const message = parseHtml(description);
  const shown = isTabletView ? message : truncateHtml(message, MAX_CHARACTERS);

  const close = useEffectEvent(() => {
    onPressClose(id);
    setIsClosing(false);
  });

  useEffect(() => {
    if (!isClosing) return;
    const timer = setTimeout(() => close(), FADE_OUT);
    return () => clearTimeout(timer);
  }, [isClosing]);

  return (
    <Animated.View style={fade}>
      <View style={styles.marker} />
      <View style={styles.card}>
        <Touchable
          accessibilityLabel={getNotificationLabel(title, nodesToText(shown))}
          onPress={() => onPress(type, id)}
          style={styles.notice}
        >
          <View style={styles.stripe}>{icon && <Image source={Images[icon]} style={styles.icon} />}</View>
          <View style={styles.texts}>
            <Text maxFontSizeMultiplier={maxTitleFontScale} numberOfLines={2} style={styles.title}>
              {capitalizeFirstLetter(title)}
            </Text>
            <View aria-hidden pointerEvents="none" style={styles.body}>
              <MaxFontScaleContext value={maxTitleFontScale}>
                <HtmlText baseStyle={styles.message} numberOfLines={2} source={{ nodes: shown }} />
              </MaxFontScaleContext>
            </View>
          </View>
        </Touchable>
        <Touchable
          accessibilityHint={joinHint(t('accessibility.remove_notification'))}
          accessibilityLabel={t('accessibility.close')}
          onPress={() => setIsClosing(true)}
          style={styles.close}
        >
          <Image source={Images.placeholder} style={styles.cross} />
        </Touchable>
      </View>
    </Animated.View>
  );
};

/*
 * Connects a card of the catalogue to the generic `ServiceCard`: it resolves image names and the
 * translated hint, and adds the status and press behaviour of services.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { ServiceCard } from '@/ui/blocks/ServiceCard';
import { Images } from '@/ui/images';
import { getView } from '@/ui/theme';
import type { ServiceCardModel } from '../catalogue/models/serviceCard';
import { useServicePress } from './useServicePress';
import { useServiceStatus } from './useServiceStatus';

interface Props {
  card: ServiceCardModel;
  /** Large fonts may need more. */
  minHeight: number;
  /**
   * Applied after the default size of 40 by 40, so it can override it.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /** Called when a press opens the service. */
  onOpen?: () => void;
}

export const ServiceTile = ({ card, minHeight, imageStyle, onOpen }: Props) => {
  const { t } = useLocalization();
  const press = useServicePress();
  // The hook returns a function, which is then called with the card.
  const active = useServiceStatus()(card);
  const { title, subtitle, iconTitle, activeImage, inactiveImage, accessibilityHint } = card;

  return (
    <View style={[styles.tile, { minHeight }]}>
      <ServiceCard
        accessibilityHint={accessibilityHint && t(accessibilityHint)}
        active={active}
        description={subtitle}
        iconTitle={iconTitle && Images[iconTitle]}
        iconTitleStyle={styles.logo}
        image={Images[activeImage]}
        imageStyle={[styles.picture, imageStyle]}
        inactiveImage={inactiveImage && Images[inactiveImage]}
        onPress={() => {
          // Runs for an inactive card too, since its press may still lead to an explanation.
          // `onOpen` is held back then, because the service itself wasn't opened.
          press(card);
          if (active) onOpen?.();
        }}
        title={title}
      />
    </View>
  );
};

/**
 * `flexGrow` lets a tile fill the space left in its row or column beyond `minHeight`.
 */
const styles = StyleSheet.create({
  tile: { ...getView().shadow, flexGrow: 1, borderRadius: 8 },
  picture: { width: 40, height: 40 },
  logo: { width: 100, height: 20, resizeMode: 'stretch' },
});

/*
 * Chooses how a service is drawn: a circular shape gives `CircularServiceCard`, the other shapes
 * give `ServiceCard`. Both get the same basic props, and the width comes from `getCardWidth`, so
 * the number of cards in a row depends on shape and device. Names of images in the service are
 * turned into pictures here.
 */
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceManagerButton } from '@/policies/model/detailButtons/managerButton';
import { InsuranceManagerShape } from '@/policies/model/vocabulary/managerShape';
import { joinHint } from '@/ui/accessibility/joinHint';
import { ServiceCard } from '@/ui/blocks/ServiceCard';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors } from '@/ui/theme';
import { getCardWidth } from './cardSize';
import { CircularServiceCard } from './CircularServiceCard';

interface Props {
  shape: InsuranceManagerShape;
  service: InsuranceManagerButton;
  active: boolean;
  onLoad: boolean;
  onPress: () => void;
}

/** A service of the open policy, in the shape of its section. */
export const ManagerCard = ({ shape, service, active, onLoad, onPress }: Props) => {
  const { t } = useLocalization();
  const { dimensions, isTabletView, isFontScaling } = useFluidLayout();
  const { title, subtitle, iconTitle, activeImage, inactiveImage } = service;
  const width = getCardWidth(shape, dimensions.width, isTabletView);
  // A loading service is passed as inactive, even if it is active. It also has no hint, so a
  // screen reader doesn't promise a navigation that can't start yet.
  const shared = {
    title,
    image: Images[activeImage],
    active: active && !onLoad,
    onLoad,
    accessibilityHint: onLoad ? undefined : joinHint(t('accessibility.navigate_to'), title),
    onPress,
  };

  // The square cards get a fixed height, which grows from 138 to 168 if the font is scaled. The
  // circular ones take the height of their content. The pictures beside the title and for the
  // inactive state are optional.
  return shape === InsuranceManagerShape.circular ? (
    <View style={{ width }}>
      <CircularServiceCard {...shared} />
    </View>
  ) : (
    <View style={{ width, height: isFontScaling ? 168 : 138 }}>
      <ServiceCard
        {...shared}
        bladeStyle={styles.blade}
        description={subtitle}
        disabledIcon={!onLoad}
        iconTitle={iconTitle && Images[iconTitle]}
        iconTitleStyle={styles.logo}
        inactiveImage={inactiveImage && Images[inactiveImage]}
        style={styles.card}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  /** Limits the card to the height of its section. */
  card: { height: '100%' },
  blade: { width: 300, tintColor: colors.white },
  logo: { width: 100, height: 20, resizeMode: 'stretch' },
});

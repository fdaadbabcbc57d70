import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '@/ui/images';
import { Gradient } from '@/ui/layout/Gradient';
import { Touchable } from '@/ui/press/Touchable';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { getView } from '@/ui/theme';
import { styles as texts } from './loyaltyCard.styles';

interface Props {
  title: string;
  gradient: readonly string[];
  accessibilityLabel: string;
  accessibilityHint?: string;
  onPress: () => void;
}

/** The look that the cards of the loyalty programme share on Home. */
export const LoyaltyCard = ({ title, gradient, children, ...touch }: PropsWithChildren<Props>) => (
  <Touchable {...touch} activeOpacity={0.8} style={styles.shadow}>
    <Gradient colors={gradient} style={styles.card}>
      <Image source={Images.ic_loyalty_card} style={styles.picture} />
      <View style={styles.header}>
        <Image source={Images.ic_logo_loyalty} style={styles.logo} />
        <Text maxFontSizeMultiplier={largestTitle} style={texts.title}>
          {title}
        </Text>
      </View>
      <View>{children}</View>
    </Gradient>
  </Touchable>
);

const radius = 8;

const styles = StyleSheet.create({
  shadow: { ...getView().shadow, borderRadius: radius },
  card: {
    height: 213,
    justifyContent: 'space-between',
    overflow: 'hidden',
    padding: 16,
    borderRadius: radius,
  },
  picture: { position: 'absolute', right: -40, bottom: 10, width: 150, height: 110, opacity: 0.3 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  logo: { width: 75, height: 35 },
});

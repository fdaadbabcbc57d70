import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GradientCard } from '@/home/cards/GradientCard';
import { gradientTextStyles } from '@/home/cards/gradientTextStyles';
import { Images } from '@/ui/images';
import { Text } from '@/ui/text/Text';

interface Props {
  title: string;
  gradient: readonly string[];
  accessibilityLabel: string;
  accessibilityHint?: string;
  onPress: () => void;
}

export const LoyaltyCard = ({ title, children, ...card }: PropsWithChildren<Props>) => (
  <GradientCard {...card}>
    <Image source={Images.ic_loyalty_card} style={styles.picture} />
    <View style={styles.header}>
      <Image source={Images.ic_logo_loyalty} style={styles.logo} />
      <Text style={gradientTextStyles.title}>{title}</Text>
    </View>
    <View>{children}</View>
  </GradientCard>
);

const styles = StyleSheet.create({
  picture: { position: 'absolute', right: -40, bottom: 10, width: 150, height: 110, opacity: 0.3 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  logo: { width: 75, height: 35 },
});

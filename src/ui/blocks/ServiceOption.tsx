import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ServiceCard } from './ServiceCard';

interface Props extends Omit<ComponentProps<typeof ServiceCard>, 'style'> {
  hasLargeImage?: boolean;
  minHeight?: number;
}

/** `ServiceCard` whose height follows its texts, for pages with few options. */
export const ServiceOption = ({
  active = true,
  disabledIcon = false,
  hasLargeImage = false,
  minHeight = 126,
  imageStyle,
  ...card
}: Props) => (
  <ServiceCard
    {...card}
    active={active}
    disabledIcon={disabledIcon}
    imageStyle={[hasLargeImage && styles.largeImage, imageStyle]}
    style={{ minHeight }}
  />
);

const styles = StyleSheet.create({ largeImage: { width: 44, height: 44 } });

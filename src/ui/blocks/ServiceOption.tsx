import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ServiceCard } from './ServiceCard';

type Props = Omit<ComponentProps<typeof ServiceCard>, 'style'>;

/** One of the few ways on that a page offers; as high as its texts need. */
export const ServiceOption = ({ active = true, disabledIcon = false, ...card }: Props) => (
  <ServiceCard {...card} active={active} disabledIcon={disabledIcon} style={styles.card} />
);

const styles = StyleSheet.create({ card: { minHeight: 126 } });

import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ServiceCard } from './ServiceCard';

type Props = Omit<ComponentProps<typeof ServiceCard>, 'style'>;

/** `ServiceCard` whose height follows its texts, for pages with few options. */
export const ServiceOption = ({ active = true, disabledIcon = false, ...card }: Props) => (
  <ServiceCard {...card} active={active} disabledIcon={disabledIcon} style={styles.card} />
);

const styles = StyleSheet.create({ card: { minHeight: 126 } });

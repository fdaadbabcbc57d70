import type { PropsWithChildren, ReactElement } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

interface Props {
  title: string;
  initExpanded?: boolean;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** A titled box that shows its content while it is open. */
export const Accordion: (props: PropsWithChildren<Props>) => ReactElement | null = () => null;

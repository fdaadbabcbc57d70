import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  title: string;
  price?: string;
  description?: string | ReactElement;
  gradient?: 'YELLOW' | 'BLUE';
  /** Without it there is no button. */
  buttonTitle?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  accessibilityHint?: string;
  onPress?: () => void;
}

/** A premium, with what is to be known of it. */
export const RenewalPriceBox: (props: Props) => ReactElement | null = () => null;

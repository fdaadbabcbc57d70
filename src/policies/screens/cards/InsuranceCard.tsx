import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';

interface Props {
  model: InsuranceCardModel;
  onPress?: (policy: InsuranceCardModel) => void;
  /** Of the action button; `press` of `useActionButton` as a rule. */
  onPressButton?: (button: InsuranceButtonModel) => void;
  hideButton?: boolean;
  /** The button works all the same. */
  disabled?: boolean;
  /** The buttons are still on their way. */
  buttonLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A policy wherever policies are listed. */
export const InsuranceCard: (props: Props) => ReactElement | null = () => null;

import type { ReactElement } from 'react';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';

interface Props {
  button?: InsuranceButtonModel;
  backgroundColor?: string;
  onPress?: (button: InsuranceButtonModel) => void;
  onLoad?: boolean;
}

/** What the customer is to do next with a policy. */
export const InsuranceButton: (props: Props) => ReactElement | null = () => null;

import type { ComponentProps } from 'react';
import { GradientPage } from '@/ui/layout/GradientPage';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { PolicyChoices } from './PolicyChoices';
import { useInsurancesLoadState } from './useInsurancesLoadState';

/** `policies` are those in force that include the service. */
interface Props extends ComponentProps<typeof PolicyChoices> {
  title: string;
  text?: string;
}

/** Page to choose the policy for a service. */
export const PolicyPicker = ({ title, text, ...choices }: Props) => {
  const { isLoading, hasFailed, retry } = useInsurancesLoadState(true);

  const renderPolicies = () => {
    if (isLoading) return <Shimmer style={loader} />;
    if (hasFailed) return <ErrorCard onPress={retry} />;
    return <PolicyChoices {...choices} />;
  };

  return (
    <GradientPage text={text} title={title}>
      {renderPolicies()}
    </GradientPage>
  );
};

const loader = { height: 213, borderRadius: 8 };

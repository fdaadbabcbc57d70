import type { ComponentProps } from 'react';
import { GradientPage } from '@/ui/layout/GradientPage';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { PolicyChoices } from './PolicyChoices';
import { useListLoad } from './useListLoad';

/** The policies are those in force that have the service. */
interface Props extends ComponentProps<typeof PolicyChoices> {
  title: string;
  text?: string;
}

/** Who wants a service tells for which policy. */
export const PolicyPicker = ({ title, text, ...choices }: Props) => {
  const { isLoading, hasFailed, loadAgain } = useListLoad(true);

  const drawPolicies = () => {
    if (isLoading) return <Shimmer style={loader} />;
    if (hasFailed) return <ErrorCard onPress={loadAgain} />;
    return <PolicyChoices {...choices} />;
  };

  return (
    <GradientPage text={text} title={title}>
      {drawPolicies()}
    </GradientPage>
  );
};

const loader = { height: 213, borderRadius: 8 };

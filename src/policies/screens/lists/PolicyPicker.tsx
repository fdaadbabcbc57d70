import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CardGrid } from '@/ui/layout/CardGrid';
import { GradientPage } from '@/ui/layout/GradientPage';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { InsuranceCard } from '../cards/InsuranceCard';
import { useListLoad } from './useListLoad';

interface Props {
  title: string;
  text?: string;
  /** Those in force that have the service. */
  policies: InsuranceCardModel[];
  onPick: (policy: InsuranceCardModel) => void;
}

/** Who wants a service tells for which policy. */
export const PolicyPicker = ({ title, text, policies, onPick }: Props) => {
  const { t } = useLocalization();
  const { isLoading, hasFailed, loadAgain } = useListLoad(true);

  const drawPolicies = () => {
    if (isLoading) return <Shimmer style={loader} />;
    if (hasFailed) return <ErrorCard onPress={loadAgain} />;
    return (
      <CardGrid>
        {policies.map((policy) => (
          <InsuranceCard
            key={policy.id}
            accessibilityHint={joinHint(t('accessibility.select_element'))}
            hideButton
            model={policy}
            onPress={onPick}
          />
        ))}
      </CardGrid>
    );
  };

  return (
    <GradientPage text={text} title={title}>
      {drawPolicies()}
    </GradientPage>
  );
};

const loader = { height: 213, borderRadius: 8 };

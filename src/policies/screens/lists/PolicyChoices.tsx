import { createKeyExtractor } from '@/core/createKeyExtractor';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CardGrid } from '@/ui/layout/CardGrid';
import { InsuranceCard } from '../cards/InsuranceCard';

interface Props {
  policies: readonly InsuranceCardModel[];
  onPick: (policy: InsuranceCardModel) => void;
  columns?: 1 | 2;
}

/** List of policies to choose from for a service. */
export const PolicyChoices = ({ policies, onPick, columns }: Props) => {
  const { t } = useLocalization();
  const getKey = createKeyExtractor(policies, ({ id }) => id);

  return (
    <CardGrid columns={columns}>
      {policies.map((policy) => (
        <InsuranceCard
          key={getKey(policy)}
          accessibilityHint={joinHint(t('accessibility.select_element'))}
          hideButton
          model={policy}
          onPress={onPick}
        />
      ))}
    </CardGrid>
  );
};

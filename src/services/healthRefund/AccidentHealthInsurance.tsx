import { ServiceType } from '@/core/kinds/serviceType';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getInsuranceAccidentHealth } from '@/policies/model/selectors/eligible';
import { InsuranceCard } from '@/policies/screens/cards/InsuranceCard';
import { useListLoad } from '@/policies/screens/lists/useListLoad';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CardGrid } from '@/ui/layout/CardGrid';
import { GradientPage } from '@/ui/layout/GradientPage';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { useServiceInfo } from '../info/useServiceInfo';

/** Who wants a refund of health costs tells of which policy. */
export const AccidentHealthInsurance = () => {
  const { t } = useLocalization();
  const policies = useAppSelector(getInsuranceAccidentHealth);
  const { isLoading, hasFailed, loadAgain } = useListLoad(true);
  const isUnderstood = useAppSelector(({ tooltips }) => tooltips.accident);
  useServiceInfo(ServiceType.accidentHealth, !isUnderstood);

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
            onPress={({ id }) => navigateTo(Screens.accidentHealthOptions, { id })}
          />
        ))}
      </CardGrid>
    );
  };

  return (
    <GradientPage text="Seleziona la polizza su cui vuoi il rimborso." title="Richiedi rimborso salute">
      {drawPolicies()}
    </GradientPage>
  );
};

const loader = { height: 213, borderRadius: 8 };

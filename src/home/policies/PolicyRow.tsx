import { memo } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { InsuranceCard } from '@/policies/screens/cards/InsuranceCard';
import { useActionButton } from '@/policies/screens/additionalInfo/useActionButton';
import { CardRow } from '@/ui/layout/CardRow';

interface Props {
  policies: InsuranceCardModel[];
  /** Disables the buttons: their action may already be done. */
  isReloading: boolean;
}

const open = ({ id, isActive, labelWebType }: InsuranceCardModel) => {
  Analytics.insurance.onPressGeneralInsurance(labelWebType);
  navigateTo(Screens.insurance, { id, isActive });
};

const withButtonAtRest = (policy: InsuranceCardModel): InsuranceCardModel => ({
  ...policy,
  button: policy.button && { ...policy.button, enabled: false },
});

/** Memoised: the list calls `renderItem` for all rows on each scroll. */
export const PolicyRow = memo(function PolicyRow({ policies, isReloading }: Props) {
  const areButtonsAwaited = useAppSelector(areButtonsLoading);
  const { configValues } = useRemoteConfig([ConfType.home]);
  const { press } = useActionButton();

  return (
    <CardRow
      items={policies}
      renderItem={(policy) => (
        <InsuranceCard
          buttonLoading={areButtonsAwaited}
          hideButton={configValues.polizza_bottoni === 'disabled'}
          model={isReloading ? withButtonAtRest(policy) : policy}
          onPress={open}
          onPressButton={press}
        />
      )}
    />
  );
});

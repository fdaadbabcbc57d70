import type { RouteProps } from '@/core/navigation/routeParams';
import { FormPage } from '@/ui/layout/FormPage';
import { AdditionalInfoFallback } from '../additionalInfo/AdditionalInfoFallback';
import { RenewalProposal } from './RenewalProposal';
import { SaleProposal } from './SaleProposal';
import { useDiscoverRenewal } from './useDiscoverRenewal';

/** Options to renew a policy: as it is, or with the sale proposal. */
export const DiscoverRenewal = ({ route }: RouteProps<'DiscoverRenewal'>) => {
  const renewal = useDiscoverRenewal(route.params);
  const { renew, hasRenew, isCurrent } = renewal;

  return (
    <FormPage>
      {renew && hasRenew && (
        <RenewalProposal onPress={isCurrent ? renewal.onPressRenew : undefined} renew={renew} />
      )}
      {renew?.proposal && (
        <SaleProposal
          isFirst={!hasRenew}
          onPress={isCurrent ? renewal.onPressRenewTv : undefined}
          renew={renew}
        />
      )}
      {!(renew && (hasRenew || renew.proposal)) && (
        <AdditionalInfoFallback
          isLoading={renewal.isLoading}
          isNothingDue={renewal.isNothingDue || renew !== undefined}
          load={renewal.load}
        />
      )}
    </FormPage>
  );
};

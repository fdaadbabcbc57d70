/*
 * Shows the car shop data stored in the draft, read-only, before the customer goes on to the
 * summary of the claim.
 */
import { getCartoolRows } from '@/claims/models/summaryCards';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { SummaryCard } from '@/ui/flow/SummaryCard';
import { colors } from '@/ui/theme';
import type { ClaimPageProps } from '../host/claimPageProps';

export const CartoolDataSummaryPage = ({ openAccident, goToPrevPage }: ClaimPageProps) => {
  const { t } = useLocalization();

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        // The claim's summary is a screen of its own and not a page of the pager, so it is reached
        // with `navigateTo` instead of `goToNextPage`.
        onNextPress: () => navigateTo(Screens.openAccidentSummary),
      }}
      title={t('openAccident.car_shop_data')}
    >
      <SummaryCard backgroundColor={colors.white} rows={getCartoolRows(openAccident.cartoolData)} />
    </FlowForm>
  );
};

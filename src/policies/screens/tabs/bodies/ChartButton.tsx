import { Analytics } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getDetailChart } from '@/policies/model/selectors/savings';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { InsuranceButton } from '@/policies/screens/cards/InsuranceButton';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';

/** Leads to the chart of the open policy, if it has one. */
export const ChartButton = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { loading, error, data } = useAppSelector(getDetailChart);
  const detail = useAppSelector(getInsuranceDetailData);

  if (loading) return <InsuranceButton onLoad />;
  if (error || !data || !detail) return null;

  const title = t('insurances.view_quotations');
  const open = () => {
    Analytics.insurance.onViewChartEvent(detail.key, detail.annualPrize, dispatch);
    navigateTo(Screens.insuranceChart);
  };

  return (
    <CustomButton
      accessibilityHint={joinHint(t('accessibility.navigate_to'), title)}
      onPress={open}
      rightIcon={Images.ic_quotation}
      title={title}
    />
  );
};

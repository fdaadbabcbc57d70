import { StyleSheet } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getDetailChart, getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { Images } from '@/ui/images';
import { Shimmer } from '@/ui/loading/Shimmer';
import { PageButton } from './PageButton';

/** Opens the chart of the open policy, if it has one. */
export const ChartButton = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { loading, error, data } = useAppSelector(getDetailChart);
  const detail = useAppSelector(getInsuranceDetailData);

  if (loading) return <Shimmer style={styles.skeleton} />;
  if (error || !data || !detail) return null;

  const open = () => {
    Analytics.insurance.onViewChartEvent(detail.key, detail.annualPrize, dispatch);
    navigateTo(Screens.insuranceChart);
  };

  return <PageButton icon={Images.ic_quotation} onPress={open} title={t('insurances.view_quotations')} />;
};

const styles = StyleSheet.create({ skeleton: { height: 44, borderRadius: 6 } });

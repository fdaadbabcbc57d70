import { Analytics } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { Images } from '@/ui/images';
import { PageButton } from './PageButton';

/** Opens the list of persons insured by the open policy, if there are any. */
export const InsuredsButton = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const detail = useAppSelector(getInsuranceDetailData);
  if (!detail?.insureds) return null;

  const open = () => {
    Analytics.insurance.onViewInsureds(detail.key, detail.annualPrize, dispatch);
    navigateTo(Screens.insureds);
  };

  return <PageButton icon={Images.ic_next} onPress={open} title={t('services.alertWeather.seeInsureds')} />;
};

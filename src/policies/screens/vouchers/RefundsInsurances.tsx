import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getInsurancesWithRenew } from '@/policies/model/selectors/renewals';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { joinHint } from '@/ui/accessibility/joinHint';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { Images } from '@/ui/images';
import { CardList } from '@/ui/layout/CardList';
import { Touchable } from '@/ui/press/Touchable';
import { InsuranceCard } from '../cards/InsuranceCard';
import { useActionButton } from '../additionalInfo/useActionButton';

/** Policies that vouchers can be used for. */
export const RefundsInsurances = ({ route: { key } }: RouteProps<'RefundsInsurances'>) => {
  const { t } = useLocalization();
  const policies = useAppSelector(getInsurancesWithRenew);
  const isLoading = useAppSelector(areButtonsLoading);
  const { press } = useActionButton();

  return (
    <CardList
      empty={
        isLoading ? undefined : (
          <EmptyView icon={Images.ic_coupon} text={t('common.modals.payments_not_available')} />
        )
      }
      onClose={() => closeRoute(key)}
      renderCard={(policy) => {
        const pay = () => policy.button && press(policy.button);
        return (
          <Touchable accessible={false} activeOpacity={0.8} onPress={pay}>
            <InsuranceCard
              accessibilityHint={joinHint(t('accessibility.select_insurance_refund'))}
              model={policy}
              onPress={pay}
              onPressButton={pay}
            />
          </Touchable>
        );
      }}
      sections={[{ data: policies }]}
      title={t('requests.refund.choose_insurance')}
    />
  );
};

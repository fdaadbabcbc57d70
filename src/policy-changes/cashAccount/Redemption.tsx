import { showAmount } from '@/core/formatters/readAmounts';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Card } from '@/ui/blocks/Card';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { GradientAmountBox } from '@/ui/blocks/GradientAmountBox';
import { colors } from '@/ui/theme';
import { postRequestRedemptionLoading } from './actions';
import { AmountForm } from './AmountForm';

/** Withdraws money from a cash account. */
export const Redemption = ({ route }: RouteProps<'Redemption'>) => {
  const { policy } = route.params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { capitaleDisponibile, tipoPagamento, iban, intestatario } = policy.additionalInfo ?? {};

  return (
    <AmountForm
      buttonTitle="Conferma"
      description={`${t('insurances.policyWithdrawalRequest')} ${policy.number}`}
      onConfirm={(amount) => dispatch(postRequestRedemptionLoading(policy, amount))}
      title={t('insurances.redemptionValue')}
    >
      <GradientAmountBox
        colors={colors.BLUE_GRADIENT}
        euro={capitaleDisponibile && showAmount(capitaleDisponibile)}
        title={t('insurances.availableCapital')}
      />
      <Card>
        <CardInfo description={tipoPagamento} title={`${t('insurances.paymentType')}:`} />
        <CardInfo description={iban} title={`${t('insurances.iban')}:`} />
        <CardInfo description={intestatario} title={`${t('insurances.accountHolder')}:`} />
      </Card>
    </AmountForm>
  );
};

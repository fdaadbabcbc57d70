import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getInsurancesWithRenew } from '@/policies/model/selectors/renewals';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';

/** Opens the policies that vouchers can be used for, if there are any. */
export const RenewButton = () => {
  const { t } = useLocalization();
  const isLoading = useAppSelector(areButtonsLoading);
  const policies = useAppSelector(getInsurancesWithRenew);
  const title = t('requests.refund.renew');

  if (isLoading)
    return (
      <CustomButton
        accessibilityHint={t('accessibility.button_loader')}
        accessibilityLabel={title}
        disabled
        load
      />
    );
  if (policies.length === 0) return null;
  return (
    <CustomButton
      accessibilityHint={joinHint(t('accessibility.select_insurance_refund'))}
      onPress={() => navigateTo(Screens.refundsInsurances)}
      title={title}
    />
  );
};

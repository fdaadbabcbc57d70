import { useState } from 'react';
import { createPickerItemsFromLabels } from '@/core/formatters/pickerItems';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useToday } from '@/core/useClock';
import { Card } from '@/ui/blocks/Card';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { postRequestMngPlanLoading } from './actions';
import { AmountForm } from './AmountForm';

const fractions = ['year', 'six', 'four', 'three', 'one'] as const;

/** Changes the amount and frequency of the payments into a cash account. */
export const PlanManagement = ({ route }: RouteProps<'PlanManagement'>) => {
  const { policy } = route.params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { statoPiano, codiceFrazionamento } = policy.additionalInfo ?? {};
  const [fraction, setFraction] = useState(codiceFrazionamento || 'Annuale');

  return (
    <AmountForm
      buttonTitle={t('common.buttons.btn_send_request')}
      description={`${t('insurances.policy_plan_management')} ${policy.number}`}
      onConfirm={(amount) => dispatch(postRequestMngPlanLoading(policy, fraction, amount))}
      placeholder={t('insurances.enterAmount')}
      title={t('insurances.plan_management')}
    >
      <Card>
        <CardInfo description={useToday()} title={`${t('insurances.operation_date')}:`} />
        <CardInfo description={statoPiano || 'N/d'} title={t('insurances.plan_status')} />
      </Card>
      <CustomPicker
        data={createPickerItemsFromLabels(fractions.map((name) => t(`openAccident.fraction_${name}`)))}
        onChange={(_, value) => setFraction(value)}
        title={t('insurances.fraction')}
        value={fraction}
      />
    </AmountForm>
  );
};

import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getCuralisInsurances } from '@/policies/model/selectors/eligible';
import { PolicyPicker } from '@/policies/screens/lists/PolicyPicker';
import { startCuralisLoadingAction } from './actions';

/** Lets the customer choose the policy for the health network. */
export const CuralisInsurances = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const policies = useAppSelector(getCuralisInsurances);

  return (
    <PolicyPicker
      onPick={({ id }) => dispatch(startCuralisLoadingAction({ insuranceKey: id }))}
      policies={policies}
      title={t('services.curalis.curalis_insurances_select')}
    />
  );
};

import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getCuralisInsurances } from '@/policies/model/selectors/eligible';
import { PolicyPicker } from '@/policies/screens/lists/PolicyPicker';
import { startCuralisLoadingAction } from './actions';

/** Who wants to see the health network tells for which policy. */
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

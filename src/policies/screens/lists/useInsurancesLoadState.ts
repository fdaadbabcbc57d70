import { useCustomerLoad } from '@/access/useCustomerLoad';
import { useAppSelector } from '@/core/state';
import { getInsurancesLoadingAction } from '@/policies/model/actions';
import { getInsurancesActiveState, getInsurancesInactiveState } from '@/policies/model/selectors/slice';

/** Loading state of the policies in force or of the archived ones. */
export const useInsurancesLoadState = (inForce: boolean) =>
  useCustomerLoad(useAppSelector(inForce ? getInsurancesActiveState : getInsurancesInactiveState), () =>
    getInsurancesLoadingAction(inForce),
  );

import { getUserByUserCodeLoadingAction } from '@/access/actions/customer';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { getInsurancesLoadingAction } from '@/policies/model/actions';
import { getInsurancesActiveState, getInsurancesInactiveState } from '@/policies/model/selectors/slice';

/** Nobody asks for the policies of a customer whose own record failed to load. */
const hasNoCustomer = ({ auth }: RootState) => !!auth.error && !auth.load && !auth.user;

/** How far the list of the policies in force is, or of the archived ones. */
export const useListLoad = (inForce: boolean) => {
  const dispatch = useAppDispatch();
  const { load, error } = useAppSelector(inForce ? getInsurancesActiveState : getInsurancesInactiveState);
  const isUnasked = useAppSelector(hasNoCustomer);

  return {
    isLoading: load && !isUnasked,
    hasFailed: error || isUnasked,
    loadAgain: () => {
      dispatch(isUnasked ? getUserByUserCodeLoadingAction() : getInsurancesLoadingAction(inForce));
    },
  };
};

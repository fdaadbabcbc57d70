import type { RouteParams } from '@/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { checkCode } from '@/home/notifications/models/taxDeclaration';
import { getInsurancesLoadingAction } from '@/policies/model/actions';
import {
  getInsurances,
  getInsurancesActiveState,
  getInsurancesArchive,
  getInsurancesInactiveState,
} from '@/policies/model/selectors/slice';
import { useInsuranceType } from '@/policies/model/selectors/useInsuranceType';
import { getCategory } from './categories';

/** The policies to choose from, and how the lists that they stand in were loaded. */
export const useListedPolicies = ({
  type,
  onSelectActionType,
  insuranceToFilter: keys,
}: NonNullable<RouteParams['InsuranceSelect']>) => {
  const dispatch = useAppDispatch();
  const ofCategory = useInsuranceType(getCategory(type).types);
  const inForce = useAppSelector(getInsurances);
  const archived = useAppSelector(getInsurancesArchive);
  const activeState = useAppSelector(getInsurancesActiveState);
  const inactiveState = useAppSelector(getInsurancesInactiveState);

  const getPolicies = () => {
    if (onSelectActionType === 'taxDeclaration')
      return ofCategory.filter(({ productCode }) => checkCode(productCode));
    return keys ? [...inForce, ...archived].filter(({ id }) => keys.includes(id)) : ofCategory;
  };

  const loadAgain = () => {
    if (activeState.error) dispatch(getInsurancesLoadingAction());
    if (keys && inactiveState.error) dispatch(getInsurancesLoadingAction(false));
  };

  return {
    policies: getPolicies(),
    isLoading: activeState.load || (!!keys && inactiveState.load),
    hasFailed: activeState.error || (!!keys && inactiveState.error),
    loadAgain,
  };
};

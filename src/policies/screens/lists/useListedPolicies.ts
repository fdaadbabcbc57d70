import type { RouteParams } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { checkCode } from '@/home/notifications/models/taxDeclaration';
import { getInsurances, getInsurancesArchive } from '@/policies/model/selectors/slice';
import { useInsuranceType } from '@/policies/model/selectors/useInsuranceType';
import { getCategory } from './categories';
import { useInsurancesLoadState } from './useInsurancesLoadState';

/** Policies to choose from, with the loading state of their lists. */
export const useListedPolicies = ({
  type,
  onSelectActionType,
  insuranceToFilter: keys,
}: NonNullable<RouteParams['InsuranceSelect']>) => {
  const ofCategory = useInsuranceType(getCategory(type).types);
  const inForce = useAppSelector(getInsurances);
  const archived = useAppSelector(getInsurancesArchive);
  const inForceLoad = useInsurancesLoadState(true);
  const archiveLoad = useInsurancesLoadState(false);
  const loads = keys ? [inForceLoad, archiveLoad] : [inForceLoad];

  const getPolicies = () => {
    if (onSelectActionType === 'taxDeclaration')
      return ofCategory.filter(({ productCode }) => checkCode(productCode));
    return keys ? [...inForce, ...archived].filter(({ id }) => keys.includes(id)) : ofCategory;
  };

  return {
    policies: getPolicies(),
    isLoading: loads.some(({ isLoading }) => isLoading),
    hasFailed: loads.some(({ hasFailed }) => hasFailed),
    retry: () => loads.filter(({ hasFailed }) => hasFailed).forEach(({ retry }) => retry()),
  };
};

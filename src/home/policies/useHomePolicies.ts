import { Analytics } from '@/core/analytics/analytics';
import { useAppSelector } from '@/core/state';
import { useKept } from '@/core/useKept';
import type { PolicyTab } from '@/policies/model/cards/tabs';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { getInsurancesActiveTabs } from '@/policies/model/selectors/tabs';
import { useListLoad } from '@/policies/screens/lists/useListLoad';
import { useChosenTab } from '@/policies/screens/tabs/useChosenTab';

/**
 * The policies in force by category. The first time they are there before their buttons; those that are loaded anew
 * take the place of the others once they are complete.
 */
export const useHomePolicies = () => {
  const { isLoading, hasFailed, loadAgain } = useListLoad(true);
  const areButtonsAwaited = useAppSelector(areButtonsLoading);
  const found = useAppSelector(getInsurancesActiveTabs);
  const complete = useKept(hasFailed ? undefined : found, isLoading || areButtonsAwaited);
  const tabs = complete ?? (isLoading || hasFailed ? [] : found);
  const [shown, choose] = useChosenTab(tabs);

  const press = (tab: PolicyTab) => {
    choose(tab);
    Analytics.insurance.setHomeTab(tab.title);
  };

  return { tabs, shown, press, hasFailed, loadAgain, isReloading: !!complete && complete !== found };
};

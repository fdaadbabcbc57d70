import { useState } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import type { PolicyTab } from '@/policies/model/cards/tabs';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { getInsurancesActiveTabs } from '@/policies/model/selectors/tabs';
import { useInsurancesLoadState } from '@/policies/screens/lists/useInsurancesLoadState';

/**
 * Active policies by category. The first load shows them before their buttons have loaded; a reload replaces
 * them only when it is complete.
 */
export const useHomePolicies = () => {
  const { isLoading, hasFailed, retry } = useInsurancesLoadState(true);
  const areButtonsAwaited = useAppSelector(areButtonsLoading);
  const found = useAppSelector(getInsurancesActiveTabs);
  const complete = useLastLoaded(hasFailed ? undefined : found, isLoading || areButtonsAwaited);
  const tabs = complete ?? (isLoading || hasFailed ? [] : found);

  // The order of the tabs depends on their number of policies. Remember the key, so that a reload doesn't
  // switch the tab.
  const [shownKey, setShownKey] = useState<string>();
  const activeTab = tabs.find(({ key }) => key === shownKey) ?? tabs.at(0);
  if (activeTab && activeTab.key !== shownKey) setShownKey(activeTab.key);

  const selectTab = (tab: PolicyTab) => {
    setShownKey(tab.key);
    Analytics.insurance.setHomeTab(tab.title);
  };

  return {
    tabs,
    activeTab,
    selectTab,
    hasFailed,
    retry,
    isReloading: !!complete && complete !== found,
  };
};

import { useState } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import type { PolicyTab } from '@/policies/model/cards/tabs';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { getInsurancesActiveTabs } from '@/policies/model/selectors/tabs';
import { useInsurancesLoadState } from '@/policies/screens/lists/useInsurancesLoadState';

/**
 * The policies in force by category. The first time they are there before their buttons; those that are loaded anew
 * take the place of the others once they are complete.
 */
export const useHomePolicies = () => {
  const { isLoading, hasFailed, retry } = useInsurancesLoadState(true);
  const areButtonsAwaited = useAppSelector(areButtonsLoading);
  const found = useAppSelector(getInsurancesActiveTabs);
  const complete = useLastLoaded(hasFailed ? undefined : found, isLoading || areButtonsAwaited);
  const tabs = complete ?? (isLoading || hasFailed ? [] : found);

  // The tabs change places with the number of their policies: what is shown stays, whether chosen or not.
  const [shownKey, setShownKey] = useState<string>();
  const activeTab = tabs.find(({ key }) => key === shownKey) ?? tabs.at(0);
  if (activeTab && activeTab.key !== shownKey) setShownKey(activeTab.key);

  const selectTab = (tab: PolicyTab) => {
    setShownKey(tab.key);
    Analytics.insurance.setHomeTab(tab.title);
  };

  return {
    tabs,
    shown: activeTab,
    press: selectTab,
    hasFailed,
    retry,
    isReloading: !!complete && complete !== found,
  };
};

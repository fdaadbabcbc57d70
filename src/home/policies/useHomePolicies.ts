import { useState } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { useAppSelector } from '@/core/state';
import { useKept } from '@/core/useKept';
import type { PolicyTab } from '@/policies/model/cards/tabs';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { getInsurancesActiveTabs } from '@/policies/model/selectors/tabs';
import { useListLoad } from '@/policies/screens/lists/useListLoad';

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

  // The tabs change places with the number of their policies: what is shown stays, whether chosen or not.
  const [shownKey, setShownKey] = useState<string>();
  const shown = tabs.find(({ key }) => key === shownKey) ?? tabs.at(0);
  if (shown && shown.key !== shownKey) setShownKey(shown.key);

  const press = (tab: PolicyTab) => {
    setShownKey(tab.key);
    Analytics.insurance.setHomeTab(tab.title);
  };

  return { tabs, shown, press, hasFailed, loadAgain, isReloading: !!complete && complete !== found };
};

import { useAppSelector } from '@/core/state';
import { TabBody } from './bodies/TabBody';
import { getInsuranceDetailTabs } from './model/getInsuranceDetailTabs';
import { TabView } from './TabView';
import { useChosenTab } from './useChosenTab';

interface Props {
  /** Shows once that the strip scrolls. */
  startScrollGuide: boolean;
}

/** All that is known of the open policy, in tabs. */
export const InsuranceDetailTabsView = ({ startScrollGuide }: Props) => {
  const views = useAppSelector(getInsuranceDetailTabs);
  const [shown, choose] = useChosenTab(views);

  return (
    <TabView
      hasSmallTab
      onTabPress={choose}
      renderView={(tab) => <TabBody tab={tab} />}
      shouldStartScrollGuide={startScrollGuide}
      shown={shown}
      views={views}
    />
  );
};

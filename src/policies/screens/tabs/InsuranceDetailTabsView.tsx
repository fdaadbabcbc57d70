import { useAppSelector } from '@/core/state';
import { TabBody } from './bodies/TabBody';
import { getInsuranceDetailTabs } from './model/getInsuranceDetailTabs';
import { TabView } from './TabView';

interface Props {
  /** Shows once that the strip scrolls. */
  startScrollGuide: boolean;
}

/** All that is known of the open policy, in tabs. */
export const InsuranceDetailTabsView = ({ startScrollGuide }: Props) => (
  <TabView
    hasSmallTab
    renderView={(tab) => <TabBody tab={tab} />}
    shouldStartScrollGuide={startScrollGuide}
    views={useAppSelector(getInsuranceDetailTabs)}
  />
);

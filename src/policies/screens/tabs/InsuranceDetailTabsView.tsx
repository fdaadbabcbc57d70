import type { LayoutChangeEvent } from 'react-native';
import { useAppSelector } from '@/core/state';
import { TabBody } from './bodies/TabBody';
import { getInsuranceDetailTabs } from './model/getInsuranceDetailTabs';
import { TabView } from './TabView';

interface Props {
  /** Shows once that the strip scrolls. */
  startScrollGuide: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** All that is known of the open policy, in tabs. */
export const InsuranceDetailTabsView = ({ startScrollGuide, onLayout }: Props) => (
  <TabView
    hasSmallTab
    onLayout={onLayout}
    renderView={(tab) => <TabBody tab={tab} />}
    shouldStartScrollGuide={startScrollGuide}
    views={useAppSelector(getInsuranceDetailTabs)}
  />
);

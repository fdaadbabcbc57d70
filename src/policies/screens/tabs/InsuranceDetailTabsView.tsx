import { View } from 'react-native';
import { useAppSelector } from '@/core/state';
import { TabBody } from './bodies/TabBody';
import { getInsuranceDetailTabs } from './model/getInsuranceDetailTabs';
import { TabBar } from './TabBar';
import { useActiveTab } from './useActiveTab';

interface Props {
  /** Scrolls the tab bar once, to show that it scrolls. */
  startScrollGuide: boolean;
}

/** Data of the open policy, in tabs. */
export const InsuranceDetailTabsView = ({ startScrollGuide }: Props) => {
  const tabs = useAppSelector(getInsuranceDetailTabs);
  const [shown, choose] = useActiveTab(tabs);

  return (
    <View>
      <TabBar
        activeKey={shown?.key}
        hasSmallTabs
        onTabPress={choose}
        shouldStartScrollGuide={startScrollGuide}
        tabs={tabs}
      />
      {shown && <TabBody tab={shown} />}
    </View>
  );
};

import { View } from 'react-native';
import { useAppSelector } from '@/core/state';
import { TabBody } from './bodies/TabBody';
import { getInsuranceDetailTabs } from './model/getInsuranceDetailTabs';
import { TabBar } from './TabBar';
import { useActiveTab } from './useActiveTab';

interface Props {
  /** Shows once that the strip scrolls. */
  startScrollGuide: boolean;
}

/** All that is known of the open policy, in tabs. */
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

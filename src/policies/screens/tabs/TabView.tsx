import type { ReactElement } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import type { ImageKey } from '@/ui/images';
import { Text } from '@/ui/text/Text';
import { TabBar } from './TabBar';

interface TabContent {
  key: string;
  title: string;
  icon?: ImageKey;
  data: readonly unknown[];
}

interface Props<Tab> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  views: readonly Tab[];
  /** One of the views, as `useChosenTab` remembers it. */
  shown?: Tab;
  renderView: (view: Tab) => ReactElement | null;
  /** On each button the length of its `data`. */
  showInsurancesNumber?: boolean;
  hasSmallTab?: boolean;
  /** Shows once that the strip scrolls. */
  shouldStartScrollGuide?: boolean;
  onTabPress: (view: Tab) => void;
}

/** A strip of large buttons, and under it what the chosen one stands for. It lies in a scroll view. */
export const TabView = <Tab extends TabContent>({
  title,
  titleStyle,
  views,
  shown,
  renderView,
  showInsurancesNumber = false,
  hasSmallTab = false,
  shouldStartScrollGuide = false,
  onTabPress,
}: Props<Tab>) => (
  <View>
    {!!title && (
      <Text accessibilityRole="header" style={titleStyle}>
        {title}
      </Text>
    )}
    <TabBar
      activeKey={shown?.key}
      hasSmallTabs={hasSmallTab}
      shouldStartScrollGuide={shouldStartScrollGuide}
      tabs={views.map(({ key, title: name, icon, data }) => ({
        key,
        title: name,
        icon,
        insurances: showInsurancesNumber ? data.length : undefined,
      }))}
      onTabPress={(index) => onTabPress(views[index])}
    />
    {shown && renderView(shown)}
  </View>
);

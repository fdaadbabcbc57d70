import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { type ImageKey, Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { TabViewButton } from './TabViewButton';
import { useStripGuide } from './useStripGuide';

interface Props {
  tabs: readonly { key: string; title: string; icon?: ImageKey; insurances?: number }[];
  activeKey?: string;
  hasSmallTabs: boolean;
  shouldStartScrollGuide: boolean;
  onTabPress: (index: number) => void;
}

/** What stays in sight of the neighbour before a pressed tab. */
const INSET = 8;

export const TabBar = ({ tabs, activeKey, hasSmallTabs, shouldStartScrollGuide, onTabPress }: Props) => {
  const { isTabletView } = useFluidLayout();
  const strip = useRef<ScrollView>(null);
  const starts = useRef(new Map<string, number>());
  const endGuide = useStripGuide(strip, shouldStartScrollGuide);

  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={getStyles(isTabletView).content}
      horizontal
      ref={strip}
      showsHorizontalScrollIndicator={false}
    >
      {tabs.map(({ key, title, icon = 'ic_guarantees', insurances }, index) => (
        <TabViewButton
          active={key === activeKey}
          insurancesNumber={insurances}
          key={key}
          small={hasSmallTabs}
          tabViewImage={Images[icon]}
          title={title}
          onLayout={({ nativeEvent }) => starts.current.set(key, nativeEvent.layout.x)}
          onPress={() => {
            endGuide();
            onTabPress(index);
            const start = starts.current.get(key);
            if (start !== undefined) strip.current?.scrollTo({ x: start - INSET });
          }}
        />
      ))}
    </ScrollView>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    content: { paddingHorizontal: paddingCorner / 2, paddingBottom: spacingSmall },
  });
});

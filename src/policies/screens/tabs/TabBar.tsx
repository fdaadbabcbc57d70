import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { type ImageKey, Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { TabViewButton } from './TabViewButton';
import { useScrollHint } from './useScrollHint';

interface Tab {
  key: string;
  title: string;
  icon?: ImageKey;
  /** How many policies it holds, if that is to be told. */
  insurances?: number;
}

interface Props<Shown> {
  tabs: readonly Shown[];
  activeKey?: string;
  hasSmallTabs?: boolean;
  /** Shows once that the strip scrolls. */
  shouldStartScrollGuide?: boolean;
  onTabPress: (tab: Shown) => void;
}

/** What stays in sight of the neighbour before a pressed tab. */
const INSET = 8;

/** A strip of large buttons, over what the chosen one stands for. */
export const TabBar = <Shown extends Tab>({
  tabs,
  activeKey,
  hasSmallTabs = false,
  shouldStartScrollGuide = false,
  onTabPress,
}: Props<Shown>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView, hasSmallTabs);
  const strip = useRef<ScrollView>(null);
  const starts = useRef(new Map<string, number>());
  const endGuide = useScrollHint(strip, shouldStartScrollGuide);
  const isFirstActive = activeKey !== undefined && activeKey === tabs.at(0)?.key;

  // It may have taken the place of a chosen one that is gone.
  useEffect(() => {
    if (isFirstActive) strip.current?.scrollTo({ x: 0 });
  }, [activeKey, isFirstActive]);

  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={styles.content}
      horizontal
      ref={strip}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {tabs.map((tab) => {
        const { key, title, icon = 'ic_guarantees', insurances } = tab;
        return (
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
              onTabPress(tab);
              const start = starts.current.get(key);
              if (start !== undefined) strip.current?.scrollTo({ x: start - INSET });
            }}
          />
        );
      })}
    </ScrollView>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean, isSmall: boolean = false) => {
  const { paddingCorner, spacingSmall } = getView(isTablet);
  const inset = paddingCorner / 2;
  // On tablets, small tabs scroll beside another column and must not run into it.
  const margin = isTablet && isSmall ? inset : 0;
  return StyleSheet.create({
    strip: { marginLeft: margin },
    content: { paddingLeft: inset - margin, paddingRight: inset, paddingBottom: spacingSmall },
  });
});

import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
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
  /** Number of policies in the tab, if it is shown. */
  insurances?: number;
}

interface Props<Shown> {
  tabs: readonly Shown[];
  activeKey?: string;
  hasSmallTabs?: boolean;
  /** Scrolls the tab bar once, to show that it scrolls. */
  shouldStartScrollGuide?: boolean;
  onTabPress: (tab: Shown) => void;
}

/** Visible part of the previous tab after scrolling to a pressed one. */
const INSET = 8;

/** Scrollable bar of large tab buttons. */
export const TabBar = <Shown extends Tab>({
  tabs,
  activeKey,
  hasSmallTabs = false,
  shouldStartScrollGuide = false,
  onTabPress,
}: Props<Shown>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView, hasSmallTabs);
  const strip = useRef<ScrollViewInstance>(null);
  const starts = useRef(new Map<string, number>());
  const endGuide = useScrollHint(strip, shouldStartScrollGuide);
  const isFirstActive = activeKey !== undefined && activeKey === tabs.at(0)?.key;

  // The first tab becomes active if the active one disappears, so it must be visible.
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
  // On tablets, small tabs scroll beside another column and must not overlap it.
  const margin = isTablet && isSmall ? inset : 0;
  return StyleSheet.create({
    strip: { marginLeft: margin },
    content: { paddingLeft: inset - margin, paddingRight: inset, paddingBottom: spacingSmall },
  });
});

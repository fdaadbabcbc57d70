import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { MenuAnalytics } from '@/core/analytics/menuAnalytics';
import { navigateTo } from '@/core/navigation/navigator';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { keepFocusOnTab } from '@/ui/accessibility/useTitleFocus';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, getView, styles as shared } from '@/ui/theme';
import { tooltipsIncrementFlowStepAction } from '@/ui/tour/actions';
import { getTooltipWalkthroughFlowByGroup } from '@/ui/tour/selectors';
import { useTooltipFactory } from '@/ui/tour/useTooltipFactory';
import { TabBarButton } from './TabBarButton';
import { type Tab, tabs } from './tabs';

export const CustomTabBar = ({ state, navigation }: BottomTabBarProps) => {
  const dispatch = useAppDispatch();
  const tooltipFlow = useAppSelector((root) => getTooltipWalkthroughFlowByGroup(root, 'home'));
  const { isTabletView } = useFluidLayout();
  const [createTooltip] = useTooltipFactory(isTabletView, getView(isTabletView));

  const press = ({ name, section }: Tab, index: number) => {
    const { key } = state.routes[index];
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (index === state.index || event.defaultPrevented) return;
    MenuAnalytics.setFooterEvent(section);
    keepFocusOnTab(key);
    navigateTo(name);
  };

  return (
    <View style={shared.tabBar}>
      <View style={styles.band} />
      {tabs.map((tab, index) => {
        const isHighlighted = !!tooltipFlow && !!tab.tourSteps?.includes(tooltipFlow.currentStep);
        const onPress = () => press(tab, index);
        const button = { tab, isFocused: index === state.index, onPress };

        return (
          <View key={tab.name} style={styles.tab}>
            {isHighlighted ? (
              createTooltip({
                isVisible: true,
                tooltipFlow,
                highlightedElement: <TabBarButton {...button} isLit />,
                onChildrenPress: tooltipFlow.mandatory ? undefined : onPress,
                onTooltipContentButtonPress: () => {
                  const { group, type } = tooltipFlow;
                  dispatch(tooltipsIncrementFlowStepAction({ group, type, delaying: true }));
                },
              })(<TabBarButton {...button} />)
            ) : (
              <TabBarButton {...button} />
            )}
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  band: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  tab: { width: '20%' },
});

import { FlatList, StyleSheet, View } from 'react-native';
import { useRetryCustomer } from '@/access/customer/useRetryCustomer';
import { createKeyExtractor } from '@/core/createKeyExtractor';
import { doLogoutLoading } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useWellnessUserIsLeavingToSetHealthPermissions } from '@/health/wellness/useWellnessUserIsLeavingToSetHealthPermissions';
import { withoutMomentumEvents } from '@/platform/input/withoutMomentumEvents';
import { TabBar } from '@/policies/screens/tabs/TabBar';
import { CardRow, toCardRows } from '@/ui/layout/CardRow';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { colors, getView } from '@/ui/theme';
import { BlockTitle } from './BlockTitle';
import { WellnessPermissionsContext } from './cards/wellnessPermissions';
import { useGift } from './gift/useGift';
import { Greeting } from './Greeting';
import { EmptyCategory } from './policies/EmptyCategory';
import { PoliciesLoader } from './policies/PoliciesLoader';
import { PolicyRow } from './policies/PolicyRow';
import { RefreshBar } from './policies/RefreshBar';
import { useHomePolicies } from './policies/useHomePolicies';
import { HomeUpdates } from './updates/HomeUpdates';
import { useHomeEffects } from './useHomeEffects';

export const HomeScreen = () => {
  const dispatch = useAppDispatch();
  const retryCustomer = useRetryCustomer();
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const isCustomerMissing = useAppSelector(({ auth }) => auth.error && !auth.load);
  const { tabs, activeTab, selectTab, hasFailed, retry, isReloading } = useHomePolicies();
  const wellnessReturn = useWellnessUserIsLeavingToSetHealthPermissions();
  useGift();
  useHomeEffects();

  if (isCustomerMissing) {
    return (
      <ErrorComponent
        isUnderTabs
        type="userInfo"
        onPress={retryCustomer}
        onExitPress={() => dispatch(doLogoutLoading())}
      />
    );
  }

  const rows = toCardRows(activeTab?.data ?? [], isTabletView);

  const renderEmpty = () => {
    if (hasFailed) return <ErrorComponent type="tab" onPress={retry} />;
    return activeTab ? (
      <CardRow items={[activeTab.key]} renderItem={(tab) => <EmptyCategory tab={tab} />} />
    ) : (
      <PoliciesLoader />
    );
  };

  return (
    <View style={styles.screen}>
      <FlatList
        ListEmptyComponent={renderEmpty()}
        ListFooterComponent={activeTab?.data.length ? <RefreshBar /> : undefined}
        ListHeaderComponent={
          <>
            <Greeting />
            <WellnessPermissionsContext value={wellnessReturn}>
              <HomeUpdates />
            </WellnessPermissionsContext>
            <BlockTitle text={t('insurances.yourPolicies')} />
            {activeTab && (
              <TabBar
                activeKey={activeTab.key}
                onTabPress={selectTab}
                tabs={tabs.map((tab) => ({ ...tab, insurances: tab.data.length }))}
              />
            )}
          </>
        }
        contentContainerStyle={styles.content}
        data={rows}
        initialNumToRender={4}
        keyExtractor={createKeyExtractor(rows, ([{ id }]) => id)}
        renderItem={({ item }) => <PolicyRow isReloading={isReloading} policies={item} />}
        renderScrollComponent={withoutMomentumEvents}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
};

const { paddingTab, paddingTop } = getView();

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop, backgroundColor: colors.bk3 },
  content: { paddingBottom: paddingTab },
});

import { Animated, StyleSheet, View } from 'react-native';
import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';
import type { RouteParams, RouteProps } from '@/core/navigation/routeParams';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch } from '@/core/state';
import { cancelInsuranceDetail } from '@/policies/model/actions';
import { PageStateContext } from '@/ui/accessibility/useTitleFocus';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { colors } from '@/ui/theme';
import { ManageInsurance } from '../services/ManageInsurance';
import { InsuranceLoader } from './InsuranceLoader';
import { PolicyPage } from './PolicyPage';
import { useStableHeaderHeight } from './useStableHeaderHeight';
import { useManagePanel } from './useManagePanel';
import { useOpenPolicy } from './useOpenPolicy';

const OpenPolicy = ({ id, isActive }: RouteParams['Insurance']) => {
  const { policy, isFailed, load } = useOpenPolicy({ id, isActive });
  const panel = useManagePanel(!!policy?.isActive);
  const headerSpace = useStableHeaderHeight(!panel.isOpen);

  const renderContent = () => {
    if (policy) return <PolicyPage isCovered={panel.isOpen} onManage={panel.open} policy={policy} />;
    return isFailed ? <ErrorComponent onPress={load} /> : <InsuranceLoader />;
  };

  return (
    <View style={styles.screen}>
      <View aria-hidden={panel.isOpen} style={styles.page}>
        <View style={[styles.header, { height: headerSpace }]} />
        <PageStateContext value={panel.isOpen ? 'covered' : 'shown'}>{renderContent()}</PageStateContext>
      </View>
      {policy?.isActive && (
        <View pointerEvents="box-none" style={styles.panelFrame}>
          <Animated.View aria-hidden={!panel.isOpen} style={[styles.panel, panel.slid]}>
            <TouchGuard step={panel.isOpen}>
              <PageStateContext value={panel.isOpen ? 'shown' : 'hidden'}>
                <ManageInsurance onClose={panel.close} />
              </PageStateContext>
            </TouchGuard>
          </Animated.View>
        </View>
      )}
    </View>
  );
};

/** Page of a policy. */
export const Insurance = ({ route: { params } }: RouteProps<'Insurance'>) => {
  const { id, isActive } = params;
  const dispatch = useAppDispatch();

  useOnScreenRemoved(() => {
    MedalliaFacadeNative.openMedalliaFromEvent('show_medallia_insurance_detail_back');
    dispatch(cancelInsuranceDetail(id));
  });

  // The key resets all state when another policy is shown.
  return <OpenPolicy key={`${id} ${isActive}`} {...params} />;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bk3 },
  page: { flex: 1 },
  /** Placed below the navigator's header, which is hidden while the panel is open. */
  header: { borderBottomWidth: 1, borderBottomColor: colors.bk2, backgroundColor: colors.white },
  /** Clips the closed panel. Without this frame browsers would scroll the page to it. */
  panelFrame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  panel: StyleSheet.absoluteFill,
});

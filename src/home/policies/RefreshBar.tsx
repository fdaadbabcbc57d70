import { StyleSheet } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { getInsuranceRefreshDataLoaded } from '@/policies/model/selectors/refreshed';
import { getInsuranceDetail } from '@/policies/model/selectors/slice';
import { RefreshInsuranceButton } from '@/policies/screens/refresh/RefreshInsuranceButton';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';

export const RefreshBar = () => {
  const { isTabletView } = useFluidLayout();

  return (
    <RefreshInsuranceButton
      loadingData={!useAppSelector(getInsuranceRefreshDataLoaded)}
      loadingRefresh={useAppSelector(getInsuranceDetail).loadingRefresh}
      onRefreshPress={() => navigateTo(Screens.refreshInsurancesModal)}
      style={getStyles(isTabletView).bar}
    />
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({ bar: { marginHorizontal: getView(isTablet).paddingCorner } }),
);

import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Gradient } from '@/ui/layout/Gradient';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { colors, getView } from '@/ui/theme';
import { setSearchLocation } from '../map/actions';
import { GeolocatorFilterPanel } from './GeolocatorFilterPanel';
import { getFormColumn } from './getFormColumn';
import { getPlaceFilter } from './placeFilter';

export const EditSearch = ({ route }: RouteProps<'EditSearch'>) => {
  const { type } = route.params;
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(route.key);
  const filter = useAppSelector(({ geolocator }) => getPlaceFilter(type, geolocator.filters));
  const styles = getStyles(useFluidLayout().isTabletView);

  useEffect(() => {
    dispatch(setSearchLocation(filter?.locationString ?? ''));
  }, [dispatch, type, filter]);

  return (
    <TouchGuard>
      <Gradient colors={colors.BLUE_GRADIENT} style={styles.page}>
        <HeaderTitle
          edit
          iconButton={Images.ic_close}
          onEditPress={() => closeOnce()}
          style={styles.header}
          text="Modifica ricerca"
        />
        <GeolocatorFilterPanel onApplied={() => closeOnce()} type={type} />
      </Gradient>
    </TouchGuard>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingTop, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { flex: 1, paddingTop, rowGap: spacingNormal },
    header: getFormColumn(isTablet),
  });
});

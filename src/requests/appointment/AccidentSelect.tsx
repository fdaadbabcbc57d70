import { FlatList, StyleSheet } from 'react-native';
import type { AccidentModel } from '@/claims/models/accident';
import { AccidentCard } from '@/claims/cards/AccidentCard';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { getAccidentsByUserLoadingAction } from '@/policies/model/actions';
import { getAccidents } from '@/policies/model/selectors/slice';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { CardLoader } from '@/ui/loading/CardLoader';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { Settling } from '@/ui/press/Settling';
import { colors, getView } from '@/ui/theme';
import { setAppointmentRequest } from '../actions/appointment';

/** Which of his claims a customer wants to be called back about. */
export const AccidentSelect = ({ route: { key } }: RouteProps<'AccidentSelect'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { isTabletView } = useFluidLayout();
  const accidents = useAppSelector(getAccidents);
  const isLoading = useAppSelector(({ insurances }) => insurances.loadAccidents);
  const hasFailed = useAppSelector(({ insurances }) => insurances.errorAccidents);
  const closeOnce = useCloseOnce(key);
  const styles = getStyles(isTabletView);
  const columns = isTabletView ? 2 : 1;

  if (isLoading) return <CardLoader />;
  if (hasFailed) return <ErrorComponent onPress={() => dispatch(getAccidentsByUserLoadingAction())} />;

  const pick = ({ num }: AccidentModel) => closeOnce(() => dispatch(setAppointmentRequest('accident', num)));

  return (
    <Settling style={styles.page}>
      <FlatList
        columnWrapperStyle={isTabletView && styles.row}
        contentContainerStyle={styles.list}
        data={accidents}
        key={columns}
        keyExtractor={({ accidentKey }) => accidentKey}
        ListHeaderComponent={
          <HeaderTitle style={styles.header} text={t('insurances.sinister')} textStyle={styles.title} />
        }
        numColumns={columns}
        renderItem={({ item }) => <AccidentCard model={item} onPress={pick} style={styles.card} />}
      />
    </Settling>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingBottom, spacingBig, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { backgroundColor: colors.bk3 },
    list: {
      rowGap: spacingBig,
      paddingHorizontal: paddingCorner,
      paddingTop: spacingNormal,
      paddingBottom: paddingBottom + spacingBig,
    },
    row: { justifyContent: 'space-between' },
    header: { paddingHorizontal: 0 },
    title: { color: colors.blue_corvena },
    card: { width: isTablet ? '48.5%' : '100%' },
  });
});

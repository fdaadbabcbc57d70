import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { getDetailInsuranceMovements } from '@/policies/model/selectors/slice';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { Images } from '@/ui/images';
import { CardList } from '@/ui/layout/CardList';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { MovementCard } from './MovementCard';
import { ALL, getMovementsList, latestFirst, movementTypes } from './movementSections';

const Nothing = ({ text }: { text: string }) => <Text style={nothing.text}>{text}</Text>;

/** What was paid into the open policy, and out of it, year by year. */
export const YourMovements = () => {
  const { t } = useLocalization();
  const { isTabletView, isFontScaling } = useFluidLayout();
  const { data: movements } = useAppSelector(getDetailInsuranceMovements);
  const [year, setYear] = useState(ALL);
  const [type, setType] = useState<string>(ALL);
  const years = latestFirst(Object.keys(movements?.movements ?? {}));
  const noMovement = t('insurances.no_payment_or_redemption');

  if (!movements || years.length === 0) return <EmptyView icon={Images.ic_risparmio} text={noMovement} />;

  const chosen = movementTypes.find(({ value }) => value === type)!;
  const styles = getStyles(isTabletView);
  const isStacked = isFontScaling && !isTabletView;
  const filter = !isStacked && styles.filter;

  return (
    <CardList
      empty={<Nothing text={t(chosen.none)} />}
      header={
        <View style={[styles.filters, isStacked && styles.stacked]}>
          <CustomPicker
            data={[
              ...years.map((value) => ({ label: value, value })),
              { label: t('insurances.all_years'), value: ALL },
            ]}
            id="year"
            onChange={(_, value) => setYear(value)}
            style={filter}
            title={t('common.year')}
            value={year}
          />
          <CustomPicker
            data={movementTypes.map(({ label, value }) => ({ label: t(label), value }))}
            id="type"
            numberOfLines={2}
            onChange={(_, value) => setType(value)}
            style={filter}
            title={t('requests.typology')}
            value={chosen.value}
          />
        </View>
      }
      renderCard={(movement) =>
        movement ? <MovementCard model={movement} /> : <Nothing text={noMovement} />
      }
      sections={getMovementsList(movements, year, chosen)}
      title={t('insurances.movements')}
    />
  );
};

const nothing = StyleSheet.create({
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingBig, spacingNormal, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    filters: {
      flexDirection: 'row',
      gap: spacingSmall,
      width: isTablet ? '55%' : '100%',
      marginBottom: spacingBig,
      paddingHorizontal: paddingCorner,
    },
    stacked: { flexDirection: 'column', gap: spacingNormal },
    filter: { flex: 1 },
  });
});
